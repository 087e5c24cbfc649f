// Modules read them when they load, so the set-up brings this one in first.
globalThis.APP_SETTINGS = {
  FLAVOR: 'fernplay',
  API_URL: 'http://localhost',
  VERSION_CODE: '42',
  MARKETING_SDK_API_TOKEN: 'simulated',
}
