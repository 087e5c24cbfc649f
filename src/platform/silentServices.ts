/*
 * Gives each outside service an implementation that answers at once and never fails. `service` in
 * the native platform falls back to it when the shell has no such module, and lays its own
 * operations over it, so a listener given there wins over the one here. Callers thus need no check
 * for a missing SDK.
 */
import type { Platform } from './platform'

/**
 * Picked from `Platform`, so an operation added to one of these interfaces fails the type check
 * until it is answered here too.
 */
export type OutsideServices = Pick<
  Platform,
  'kestrava' | 'pushwoosh' | 'appEventsLogger' | 'shareDialog' | 'crashReporter' | 'firebase'
>

/** What stands in for an outside service that a build lacks: it knows nothing, and drops what it is told. */
export const silentServices: OutsideServices = {
  kestrava: {
    initialize: async () => {},
    registerAdapter: async () => false,
    getAttribution: async () => null,
    getAdvertiserIdInfo: async () => null,
    getTestGroupId: async () => null,
    setUserId: async () => {},
    setExperimentVariant: async () => {},
    fetchAndActivateExperiments: async () => {},
    getExperimentVariant: () => '',
    publishEvent: async () => undefined,
    // Subscribing still returns a function, so callers can end the subscription as usual.
    registerAttributionListener: () => () => {},
    getRetargetingParameters: async () => null,
  },
  pushwoosh: {
    init: async () => {},
    register: async () => '',
    unregister: async () => {},
    setTags: async () => {},
    postEvent: () => {},
    // Calls back at once, so nobody waits forever for a token.
    getPushToken: onToken => onToken(''),
    setUserId: async () => {},
    setEmails: async () => {},
    addListener: () => () => {},
  },
  appEventsLogger: { setUserID: () => {}, logPurchase: () => {} },
  shareDialog: { canShow: async () => false, show: async () => {} },
  crashReporter: { log: () => {}, recordError: () => {}, setUserId: async () => {}, setAttribute: async () => {} },
  firebase: {
    setUserProperty: async () => {},
    setMinimumFetchInterval: async () => {},
    fetchAndActivate: async () => false,
    // "static" tells callers that the key has no configured value, so that they can use their own.
    getValue: () => ({ source: 'static', value: '' }),
  },
}
