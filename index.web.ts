import './src/platform/simulated/install'
import { AppRegistry } from 'react-native'
import { APP_NAME, AppRoot } from '@/app/AppRoot'

AppRegistry.registerComponent(APP_NAME, () => AppRoot)
AppRegistry.runApplication(APP_NAME, { rootTag: document.getElementById('root') })
