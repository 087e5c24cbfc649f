import type { Platform } from '../platform'
import type { SimulatedPhone } from './SimulatedPhone'

type Marketing = Pick<Platform, 'kestrava' | 'pushwoosh' | 'appEventsLogger' | 'crashReporter' | 'firebase'>

/** The outside services take everything and know what the phone's state says. */
export function createMarketing({ state }: SimulatedPhone): Marketing {
  return {
    kestrava: {
      initialize: async () => {},
      registerAdapter: async () => true,
      getAttribution: async () => state.attribution,
      getAdvertiserIdInfo: async () => ({ advertiserId: state.advertiserId }),
      getTestGroupId: async () => 7,
      setUserId: async () => {},
      setExperimentVariant: async () => {},
      fetchAndActivateExperiments: async () => {},
      getExperimentVariant: experiment => state.experiments[experiment] ?? '',
      publishEvent: async () => undefined,
      registerAttributionListener: () => {},
      getRetargetingParameters: async () => null,
    },
    pushwoosh: {
      init: async () => {},
      register: async () => 'simulated-push-token',
      unregister: async () => {},
      setTags: async () => {},
      postEvent: () => {},
      getPushToken: onToken => onToken('simulated-push-token'),
      setUserId: async () => {},
      setEmails: async () => {},
      addListener: () => () => {},
    },
    appEventsLogger: { setUserID: () => {}, logPurchase: () => {} },
    crashReporter: {
      log: () => {},
      recordError: (error, name) => {
        if (process.env.NODE_ENV === 'development') console.warn(name, error)
      },
      setUserId: async () => {},
      setAttribute: async () => {},
    },
    firebase: {
      setUserProperty: async () => {},
      setMinimumFetchInterval: async () => {},
      fetchAndActivate: async () => true,
      getValue: key => {
        const value = state.remoteConfig[key]
        return value === undefined ? { source: 'static', value: '' } : { source: 'remote', value }
      },
    },
  }
}
