import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useDependency } from '@/ui/hooks/useDependencies'
import { getAppName } from '@/util/brand'
import { ROUTES } from '@/util/navigation/routes'
import { Placeholder } from './Placeholder'

/** Shows while the app starts, and then decides where the user goes on. */
export const SplashScreen = observer(() => {
  const [splashStore] = useDependency('SplashStore')
  const navigation = useNavigation()
  const { isInitialized, isTosAccepted } = splashStore ?? {}

  useEffect(() => {
    splashStore?.init()
  }, [splashStore])
  useEffect(() => {
    if (isInitialized) navigation.reset({ routes: [{ name: isTosAccepted ? ROUTES.MAIN : ROUTES.WELCOME }] })
  }, [isInitialized, isTosAccepted, navigation])

  return <Placeholder name={getAppName()} />
})
