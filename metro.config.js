const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// The web build takes tslib's CommonJS file for an ES module and fails at start-up.
const resolve = config.resolver.resolveRequest
config.resolver.resolveRequest = (context, name, platform) =>
  (resolve ?? context.resolveRequest)(context, name === 'tslib' ? 'tslib/tslib.es6.js' : name, platform)

// A module runs when it is first used: the app starts without the ones that it needs later.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } })

// The settings of a build become part of its modules, so each set of them has its own cache.
config.cacheVersion = [config.cacheVersion, process.env.EXPO_PUBLIC_SETTINGS].join()

module.exports = config
