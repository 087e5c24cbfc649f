import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import type { ClickOffer } from '@/core/engagement'
import { setValueOfDimension } from '@/util/analytics/setValueOfDimension'

/** The event with the name of the offer that it is about. */
export const withProvider = (event: InAppEvent, { campaignName }: ClickOffer) =>
  setValueOfDimension(event, [{ key: 'provider', value: campaignName }])
