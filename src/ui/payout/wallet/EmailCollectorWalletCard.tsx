import envelope from '@iconify-icons/ph/envelope-simple-fill'
import type { WalletEntriesData } from '@/core/backendRecords'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { WalletCard } from './WalletCard'

/** The reward for an address for promotional mail. */
export const EmailCollectorWalletCard = ({ item }: { item: WalletEntriesData }) => (
  <WalletCard
    icon={envelope}
    iconColor={appTheme.colors.primary}
    text={i18n.t('EMAIL_COLLECTOR_REWARD_WALLET_ENTRY_TITLE')}
    amount={item.value.amount}
  />
)
