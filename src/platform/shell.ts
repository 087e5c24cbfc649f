/** The modules that the app's own Android shell provides. A build may lack any of them. */
export interface ShellModules {
  NBNativeLogger?: {
    refreshLoggerConfig?(): void
    reportLog?(message: string, category: string, level: string, properties: Record<string, unknown>): void
  }
  NBNativeSharedPreferences?: {
    /**
     * Yields what the app has set, and one text that the shell sets itself: "app_bundle_version" names the app's code that
     * it was built with. Without it crash reports don't tell whose they are.
     */
    getString(key: string): Promise<string | null>
    setString(key: string, value: string): Promise<void> | undefined
  }
  NBNativeDeviceHelper?: {
    /** Android's application id. */
    readAppId(): Promise<string>
    /** Language first, parts joined by "_", for example "pt_BR". */
    readDeviceLocale(): Promise<string>
    readAndroidId(): Promise<string>
    getAppId(onAppId: (appId: string) => void): void
    getDeviceLocale(onLocale: (locale: string) => void): void
    justFinish(): void

    // Never called so far: a shell needn't have it.
    justRestart(): void
  }
  NBNativeIntentHelper?: {
    /** Starts the app anew, in a new process. */
    restartApp(): void
    sendIntentForPlayStoreRating(): void
    sendIntentForPlayStore(packageId: string): void
  }
  NBNativeProfileHelper?: {
    validateEmail(address: string, onAnswer: (isValid: boolean) => void): void
  }
  NBNativeInAppReview?: {
    /** Resolves when the review flow has ended; fails with the code "NOT_SUPPORTED" where there is none. */
    show(): Promise<void>
  }
  NBNativeFriendInviteHelper?: {
    /** Fills "%1$.0f" and "%2$s" (or "%1$s" in a message without bonus) and opens the system's share sheet. */
    shareAffiliateLink(link: string, bonus: number, subject: string, message: string, sameMessage: string): void

    // Never called so far: a shell needn't have it.
    createQRCodeForFacebook(link: string): Promise<string>
  }
  NBNativeAppsFlyerCustomerIdSetter?: {
    setAppsFlyerCustomerUUID(uuid: string): void
  }
}
