// First, so that an edit reaches the open page.
import 'expo'
import './src/platform/simulated/install'
import { AppRegistry, InteractionManager } from 'react-native'
import { APP_NAME, AppRoot } from '@/app/AppRoot'
import { watchScrolling } from '@/platform/watchScrolling.web'

const isGallery = __DEV__ && new URLSearchParams(location.search).has('gallery')

AppRegistry.registerComponent(APP_NAME, () => (isGallery ? require('@/testing/Gallery').Gallery : AppRoot))
AppRegistry.runApplication(APP_NAME, { rootTag: document.getElementById('root') })

// Lists draw further rows ahead once nothing scrolls any more: each would cost the browser a frame.
let scrolling = 0
watchScrolling(
  () => {
    scrolling = InteractionManager.createInteractionHandle()
  },
  () => InteractionManager.clearInteractionHandle(scrolling),
)

if (!__DEV__) addEventListener('load', () => navigator.serviceWorker?.register('/worker.js'))
