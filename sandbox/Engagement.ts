/*
 * Keeps a user's streaks and quests and pays for those that are reached. Reported events are
 * stored first, and play time is then worked out from all of them each time instead of being added
 * up, so asking again changes nothing. Streaks move with each report or call of moveStreaks,
 * quests only when questsFor is called. Whatever is completed is marked so before the user's
 * account is credited and a message is sent, which keeps it from being paid twice.
 */
import type { Quest, Streak, StreakTask } from '../src/core/engagement'
import { toDay } from './Clock'
import { coins, MAX_STREAKS } from './configuration'
import type { User } from './User'

const STREAK_DAYS = 7
/** Seconds of play for one day of a streak. */
const STREAK_GOAL = 300
/** Android's numbers for an activity that comes to the front and leaves it. */
const RESUMED = 1
const PAUSED = 2

export interface ReportedEvent {
  packageId: string
  timeStamp: number
  eventType: number
}

/** A game as the app tells of it when it asks for quests. */
interface InstalledGame {
  packageId: string
  name: string
  iapAvailable: boolean
  sequentialEvents: { description?: string; rewardedAt?: string }[]
}

/**
 * The goal's unit depends on the type: seconds of play, games installed, dollars spent, or 1 for a
 * level reached. Without a game the quest concerns the whole phone.
 */
interface QuestPlan {
  questType: string
  goal: number
  reward: number
  game?: InstalledGame
  level?: string
}

/** Streaks and quests. The play that the app reports moves them forward; what they pay is told by messages. */
export class Engagement {
  streaks: Streak[] = []
  purchases: { packageId: string; dollars: number; at: number }[] = []
  private quests: (Quest & { day: string })[] = []
  /** Reports overlap, so each event counts by what it says. */
  private readonly events = new Map<string, ReportedEvent>()
  /** How many games the phone had when the day's quests were set. */
  private gamesAtStart = 0

  constructor(private readonly user: User) {}

  report(events: ReportedEvent[]) {
    // The key is made of all the values, as in "some.game,5000,1", so an event reported again
    // replaces itself. It relies on the fields coming in the same order.
    for (const event of events) this.events.set(Object.values(event).join(), event)
    const today = this.user.clock.day()
    for (const appId of new Set(events.map(({ packageId }) => packageId))) {
      const isKnown = this.streaks.some(streak => streak.appId === appId)
      // Needs at least one full second of finished play today; a game that is still open does not
      // start a streak yet.
      if (!isKnown && this.streaks.length < MAX_STREAKS && this.secondsPlayed(today, appId) > 0) this.startStreak(appId)
    }
    // Comes after new streaks are added, so the play that started one counts for its first day at
    // once.
    this.moveStreaks()
  }

  /** The first day is today. */
  startStreak(appId: string) {
    // The seven tasks fall on consecutive days from today, and their rewards rise in steps of 50
    // from 50 to 350.
    const { clock } = this.user
    const id = `${appId}-${clock.day()}`
    this.streaks.push({
      id,
      appId,
      createdAt: new Date(clock.now()).toISOString(),
      tasks: Array.from({ length: STREAK_DAYS }, (_, index): StreakTask => {
        const isMilestone = index === STREAK_DAYS - 1
        return {
          id: `${id}-${index + 1}`,
          completed: false,
          position: index + 1,
          name: 'Play for 5 minutes',
          day: `${clock.day(index)} 00:00:00 +0000 UTC`,
          type: 0,
          isMilestone,
          milestoneType: isMilestone ? 'green' : '',
          progress: { goal: STREAK_GOAL, progress: 0 },
          reward: { type: 'money', claimed: false, value: coins(50 * (index + 1)) },
        }
      }),
    })
  }

  /** The streaks that still run. */
  moveStreaks(): Streak[] {
    const today = this.user.clock.day()
    this.streaks = this.streaks.filter(streak => {
      for (const task of streak.tasks) {
        // Cuts "2024-05-01 00:00:00 +0000 UTC" down to "2024-05-01". Days in this form sort as
        // text, so they can be compared directly.
        const day = String(task.day).slice(0, 10)
        if (task.completed || day > today) continue
        task.progress.progress = Math.min(STREAK_GOAL, this.secondsPlayed(day, streak.appId))
        // Tested before the day's end is, so yesterday's play still counts when it is reported
        // today, unless the streak has already been dropped.
        if (task.progress.progress >= STREAK_GOAL) this.completeTask(streak, task)
        else if (day < today) {
          // One past day below the goal, even at 299 seconds, ends the whole streak. Rewards
          // booked for earlier days stay.
          this.user.tell('daily_streak', { type: 'dailyStreakFailed', task })
          return false
        }
      }
      if (!streak.tasks.every(({ completed }) => completed)) return true
      this.user.tell('daily_streak', { type: 'dailyStreakCompleted', task: streak.tasks.at(-1) })
      return false
    })
    return this.streaks
  }

  private completeTask(streak: Streak, task: StreakTask) {
    task.completed = true
    task.reward.claimed = true
    this.user.book('dailyStreakTaskCompletion', task.reward.value.amount, { appId: streak.appId })
    // The copy keeps the message as it is now, whatever happens to the task later.
    this.user.tell('daily_streak', { type: 'dailyStreakTaskCompleted', task: structuredClone(task) })
  }

  /** Today's quests: one of each kind that the games on the phone allow. */
  questsFor(games: InstalledGame[]): Quest[] {
    const { clock } = this.user
    const day = clock.day()
    // The first call of a day drops the old quests, finished or not, and takes the present number
    // of games as the base for installs: 5 then and 6 later make a progress of 1.
    if (!this.quests.some(quest => quest.day === day)) {
      this.quests = []
      this.gamesAtStart = games.length
    }
    for (const plan of this.plansFor(games)) {
      // A quest keeps the game and level it was first given, though the plans may name others by
      // now. A type that becomes possible later in the day is still added.
      if (this.quests.some(({ questType }) => questType === plan.questType)) continue
      this.quests.push({
        day,
        id: `${plan.questType}-${day}`,
        questType: plan.questType,
        appId: plan.game?.packageId,
        appName: plan.game?.name ?? '',
        completed: false,
        reward: coins(plan.reward),
        endTime: new Date(`${clock.day(1)}T00:00`).toISOString(),
        progress: {
          goal: plan.goal,
          progress: 0,
          targetLevelName: plan.level ?? '',
          targetLevelDescription: plan.level ?? '',
        },
      })
    }
    for (const quest of this.quests) {
      if (quest.completed) continue
      quest.progress.progress = Math.min(quest.progress.goal, this.progressOf(quest, games))
      if (quest.progress.progress < quest.progress.goal) continue
      quest.completed = true
      this.user.book('quests', quest.reward.amount, quest.appId ? { appId: quest.appId } : null)
      this.user.tell('quest_v2', { type: 'questCompleted', quest: structuredClone(quest) })
    }
    return this.quests.map(({ day, ...quest }) => quest)
  }

  private plansFor(games: InstalledGame[]): QuestPlan[] {
    const shop = games.find(({ iapAvailable }) => iapAvailable)
    const nextLevels = games.flatMap(game => {
      const next = game.sequentialEvents.find(({ rewardedAt }) => !rewardedAt)
      return next ? [{ questType: 'advancePlus', goal: 1, reward: 150, game, level: next.description }] : []
    })
    // With no games on the phone only the first two remain. Play goals are in seconds, so 1200 is
    // 20 minutes.
    return [
      { questType: 'playtimeGeneral', goal: 1200, reward: 100 },
      { questType: 'install', goal: 1, reward: 200 },
      ...games.slice(0, 1).map(game => ({ questType: 'playtimeApp', goal: 600, reward: 100, game })),
      ...nextLevels.slice(0, 1),
      ...(shop ? [{ questType: 'iap', goal: 5, reward: 500, game: shop }] : []),
    ]
  }

  private progressOf({ questType, appId, progress, day }: Quest & { day: string }, games: InstalledGame[]): number {
    const game = games.find(({ packageId }) => packageId === appId)
    switch (questType) {
      case 'install':
        return games.length - this.gamesAtStart
      case 'iap':
        return this.purchases
          .filter(({ packageId, at }) => packageId === appId && toDay(at) === day)
          .reduce((sum, { dollars }) => sum + dollars, 0)
      case 'advancePlus':
        return game?.sequentialEvents.some(
          ({ description, rewardedAt }) => description === progress.targetLevelDescription && rewardedAt,
        )
          ? 1
          : 0
      default:
        // The general quest has no appId, so it counts the play of all games.
        return this.secondsPlayed(day, appId)
    }
  }

  /** Of one game or of all. A session counts for the day on which it ended. */
  private secondsPlayed(day: string, appId?: string): number {
    // Reports may bring events out of order, but pairing a start with its end needs them by time.
    const events = [...this.events.values()].sort((one, other) => one.timeStamp - other.timeStamp)
    const started = new Map<string, number>()
    let milliseconds = 0
    for (const { packageId, timeStamp, eventType } of events) {
      // A second start without an end between them replaces the first, and the time before it is
      // not counted.
      if (eventType === RESUMED) started.set(packageId, timeStamp)
      const start = started.get(packageId)
      if (eventType !== PAUSED || start === undefined) continue
      started.delete(packageId)
      // Play from 23:50 to 00:10 gives the new day all 20 minutes and the old day none.
      if ((!appId || packageId === appId) && toDay(timeStamp) === day) milliseconds += timeStamp - start
    }
    return Math.floor(milliseconds / 1000)
  }
}
