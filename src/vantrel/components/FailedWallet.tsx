import { observer } from 'mobx-react-lite'
import type { StyleProp, ViewStyle } from 'react-native'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { FailedLoad } from './FailedLoad'

/** On pages that tell what was earned: without wallet and vault they would say that it is nothing. */
export const FailedWallet = observer(({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { walletStore } = useDependencies()
  const { hasLoadWalletRequestFailed, hasLoadVaultRequestFailed } = walletStore
  const load = () => {
    if (hasLoadWalletRequestFailed) walletStore.loadWallet()
    if (hasLoadVaultRequestFailed) walletStore.loadVaultBalance()
  }
  return <FailedLoad hasFailed={hasLoadWalletRequestFailed || hasLoadVaultRequestFailed} load={load} style={style} />
})
