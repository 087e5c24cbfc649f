// First, so that an edit reaches the open page.
import 'expo'
import './src/platform/simulated/install'
import { AppRegistry } from 'react-native'
import { APP_NAME, AppRoot } from '@/app/AppRoot'

const isGallery = __DEV__ && new URLSearchParams(location.search).has('gallery')

AppRegistry.registerComponent(APP_NAME, () => (isGallery ? require('@/testing/Gallery').Gallery : AppRoot))
AppRegistry.runApplication(APP_NAME, { rootTag: document.getElementById('root') })

if (!__DEV__) addEventListener('load', () => navigator.serviceWorker?.register('/worker.js'))
