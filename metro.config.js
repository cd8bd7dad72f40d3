const { getDefaultConfig } = require('expo/metro-config')
const { readBuildSettings } = require('./build-settings')
const { version } = require('./package.json')

const { market, settings } = readBuildSettings()
process.env.EXPO_PUBLIC_BUILD_PROFILE = market
process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify(settings)
process.env.EXPO_PUBLIC_VERSION = version

const config = getDefaultConfig(__dirname)
config.cacheVersion = `${version} ${market} ${process.env.EXPO_PUBLIC_SETTINGS}`

// SQLite's engine is a WebAssembly file in the browser.
config.resolver.assetExts.push('wasm')

// The package's default entry breaks when it is bundled as a module.
const resolve = config.resolver.resolveRequest
config.resolver.resolveRequest = (context, name, platform) => {
  const next = resolve ?? context.resolveRequest
  return next(context, name === 'tslib' ? 'tslib/tslib.es6.js' : name, platform)
}

module.exports = config
