/*
 * Stands in for the outside services: what is not answered here falls to the silent ones. Answers
 * come from the phone's state and from the address that the page was started with, which may name
 * a notice or a promotion.
 */
import { type OutsideServices, silentServices } from '../silentServices'
import { getStartNotice, getStartPromotion } from './launchApp'
import { showDialog } from './phoneScreen'
import type { SimulatedPhone } from './SimulatedPhone'

/** The outside services take everything and know what the phone's state says. */
export function createMarketing({ state }: SimulatedPhone): OutsideServices {
  // Holds a pressed notice back between `addListener` and `register`.
  let tellOfNotice = () => {}
  return {
    ...silentServices,
    kestrava: {
      ...silentServices.kestrava,
      registerAdapter: async () => true,
      getAttribution: async () => state.attribution,
      getAdvertiserIdInfo: async () => ({ advertiserId: state.advertiserId }),
      getTestGroupId: async () => 7,
      getExperimentVariant: experiment => state.experiments[experiment] ?? '',
      registerAttributionListener: onAttribution => {
        // Put off, so that the caller has its unsubscribe function before the listener runs.
        if (getStartPromotion()) queueMicrotask(() => onAttribution({ campaignType: 'retargeting' }))
        return () => {}
      },
      getRetargetingParameters: async () => ({ promotion: getStartPromotion() ?? undefined }),
    },
    pushwoosh: {
      ...silentServices.pushwoosh,
      register: async () => {
        state.hasPushNotices = true
        tellOfNotice()
        // Delivered once; registering again does not repeat it.
        tellOfNotice = () => {}
        return 'simulated-push-token'
      },
      getPushToken: onToken => onToken('simulated-push-token'),
      addListener: (event, onPush) => {
        const notice = getStartNotice()
        // Only waits here, so the listener must be added before `register` is called.
        if (notice && event === 'pushOpened') tellOfNotice = () => onPush({ element_name: notice })
        return () => {}
      },
    },
    shareDialog: {
      canShow: async () => true,
      show: async () => showDialog('Share with your friends', 'Your picture would show here.', [{ text: 'Share' }]),
    },
    crashReporter: {
      ...silentServices.crashReporter,
      recordError: (error, name) => {
        if (process.env.NODE_ENV === 'development') console.warn(name, error)
      },
    },
    firebase: {
      ...silentServices.firebase,
      fetchAndActivate: async () => true,
      getValue: key => {
        const value = state.remoteConfig[key]
        // Only a missing key counts as static; an empty string that is set is still a remote
        // value.
        return value === undefined ? { source: 'static', value: '' } : { source: 'remote', value }
      },
    },
  }
}
