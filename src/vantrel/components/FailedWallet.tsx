import { observer } from 'mobx-react-lite'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { FailedLoad } from './FailedLoad'

/** On pages that tell what was earned: without the wallet they would say that it is nothing. */
export const FailedWallet = observer(() => {
  const { walletStore } = useDependencies()
  return <FailedLoad hasFailed={walletStore.hasLoadWalletRequestFailed} load={() => walletStore.loadWallet()} />
})
