/*
 * Hands an event to the attribution SDK as soon as publishEvent is called, whether or not anybody
 * subscribes to the result.
 */
import type { KestravaEvent } from '@/platform/kestrava'
import { platform } from '@/platform/platform'
import { type Contract, startNow } from '@/util/streams'

export class InAppEventPublishingDataSourceImpl {
  publishEvent = (event: KestravaEvent) => startNow(() => platform.kestrava.publishEvent(event))
}

export type InAppEventPublishingDataSource = Contract<InAppEventPublishingDataSourceImpl>
