const { getDefaultConfig } = require('expo/metro-config')
const { readBuildSettings } = require('./build-settings')
const { version } = require('./package.json')
require('./scripts/late-scripts/splitByUse')

const { market, settings } = readBuildSettings()
process.env.EXPO_PUBLIC_BUILD_PROFILE = market
process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify(settings)
process.env.EXPO_PUBLIC_VERSION = version

const config = getDefaultConfig(__dirname)
config.cacheVersion = `${version} ${market} ${process.env.EXPO_PUBLIC_SETTINGS}`

// SQLite's engine is a WebAssembly file in the browser.
config.resolver.assetExts.push('wasm')

const replaced = {
  // The package's default entry breaks when it is bundled as a module.
  tslib: require.resolve('tslib/tslib.es6.js'),
  'expo/internal/async-require-module': require.resolve('./scripts/late-scripts/importLate'),
  ...(process.env.ENTRY && { './entry': `./${process.env.ENTRY}` }),
  // That page learns its market from its address.
  ...(process.env.ENTRY === 'src/start/featurePage' && {
    './buildSettings': require.resolve('./src/start/feature-page/buildSettings.ts')
  })
}
// The flavour that this market does not run stays out of the build.
const leftOut = market === 'sembrio' ? '../apps/kvo/shell/KelvaroApp' : '../apps/sbo/shell/SembrioApp'
// Its characters would make browsers read every script twice as long. The catalogue shows all languages.
const hasThai = market === 'thailand' || !!process.env.ENTRY
const isThai = ({ originModulePath }, name) =>
  /[/\\]apps[/\\]kvo[/\\]/.test(originModulePath) && /\/(texts|signedIn)\/th$/.test(name)

const resolve = config.resolver.resolveRequest
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === leftOut || (!hasThai && isThai(context, name))) return { type: 'empty' }
  const next = resolve ?? context.resolveRequest
  return next(context, replaced[name] ?? name, platform)
}

// A module is evaluated when somebody first uses it, not when another one is that only names it.
const transform = {
  experimentalImportSupport: true,
  inlineRequires: true,
  nonInlinedRequires: ['react', 'react/jsx-runtime', 'react-native']
}
config.transformer.getTransformOptions = async () => ({ transform })

module.exports = config
