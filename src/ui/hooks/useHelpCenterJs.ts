import { useEffect, useState } from 'react'
import { getLogger } from '@/core/moduleLogger'
import { useDependencies } from './useDependencies'

/** The scripts that tell the help centre's pages who is asking; empty until they are made. */
export function useHelpCenterJs(): string {
  const { helpCenterStore } = useDependencies()
  const [script, setScript] = useState('')

  useEffect(() => {
    const build = async () => {
      await helpCenterStore.init()
      setScript(helpCenterStore.getSupportFormJs() + (await helpCenterStore.getTidioChatBotJs()))
    }
    build().catch(error => getLogger().error('failed to load Help Center JS', error))
  }, [helpCenterStore])

  return script
}
