/*
 * Registers the app's root, once the native platform's module has run.
 */
import './src/platform/native/install'
import { AppRegistry } from 'react-native'
import { APP_NAME, AppRoot } from '@/app/AppRoot'

AppRegistry.registerComponent(APP_NAME, () => AppRoot)
