import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { Badge, Pictures } from '@/ui/kit'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { NoticeSheet } from './NoticeSheet'

/** The user has had all payouts that one day allows. */
export const DailyPayoutLimitReached = sheetContent(() => (
  <NoticeSheet
    isFailure
    icon={<Badge image={Pictures.hourglass} isFailure />}
    title={i18n.t('PAYOUT_DAILY_LIMIT_REACHED_TITLE')}
    text={i18n.t('PAYOUT_DAILY_LIMIT_REACHED_DESC')}
    showEvent={QVEvents.PAYOUT_DAILY_LIMIT_REACHED_BOTTOMSHEET_SHOW}
    buttonText={i18n.t('GOT_IT')}
    buttonShowEvent={QVEvents.PAYOUT_DAILY_LIMIT_REACHED_CONFIRM_BUTTON_SHOW}
    buttonClickEvent={QVEvents.PAYOUT_DAILY_LIMIT_REACHED_CONFIRM_BUTTON_CLICK}
  />
))
