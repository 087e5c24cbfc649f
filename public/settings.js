// Settings of this site: they win over those that the app was built with. settings.json lists them all.
globalThis.APP_SETTINGS = {}
