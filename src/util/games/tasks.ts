import type { AdvancePlusEvent } from '@/core/partnerApp'

/** A task or a reward level of a game. */
export interface Rewardable {
  rewardedAt?: string | null
}

export const isCompletedTask = ({ rewardedAt }: Rewardable) => !!rewardedAt

/** The next task to do: the first open one, after those that are completed. */
export function isNewTask(task: Rewardable, previous?: Rewardable): boolean {
  return !isCompletedTask(task) && (!previous || isCompletedTask(previous))
}

/** The first number in a task's description, -1 without one. */
export function extractNumberFromEventDescription({ description }: Pick<AdvancePlusEvent, 'description'>): number {
  return Number(/\d+/.exec(description ?? '')?.[0] ?? -1)
}
