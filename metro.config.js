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

// In browsers, SQLite is a WebAssembly file.
config.resolver.assetExts.push('wasm')

const replaced = {
  // The package's default entry breaks when it is bundled as an ES module.
  tslib: require.resolve('tslib/tslib.es6.js'),
  'expo/internal/async-require-module': require.resolve('./scripts/late-scripts/importLate'),
  ...(process.env.ENTRY && { './entry': `./${process.env.ENTRY}` }),
  // The feature page gets its market from its URL.
  ...(process.env.ENTRY === 'src/start/featurePage' && {
    './buildSettings': require.resolve('./src/start/feature-page/buildSettings.ts')
  })
}
// The other flavour's app, which isn't part of this build.
const leftOut = market === 'sembrio' ? '../apps/kvo/shell/KelvaroApp' : '../apps/sbo/shell/SembrioApp'
// Leave out Thai texts where possible: their characters double the time that browsers take to read a script. The
// catalogue shows all languages.
const hasThai = market === 'thailand' || !!process.env.ENTRY
const isThai = ({ originModulePath }, name) =>
  /[/\\]apps[/\\]kvo[/\\]/.test(originModulePath) && /\/(texts|signedIn)\/th$/.test(name)

/** Unused `Animated.FlatList` and `Animated.SectionList`, which would add 4% to the first screen's scripts. */
const isAnimatedList = name => /^\.\/components\/Animated(Flat|Section)List$/.test(name)

const resolve = config.resolver.resolveRequest
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === leftOut || (!hasThai && isThai(context, name))) return { type: 'empty' }
  if (platform === 'web' && isAnimatedList(name)) return { type: 'empty' }
  const next = resolve ?? context.resolveRequest
  return next(context, replaced[name] ?? name, platform)
}

// Evaluate a module when it is first used, not when it is imported.
const transform = {
  experimentalImportSupport: true,
  inlineRequires: true,
  nonInlinedRequires: ['react', 'react/jsx-runtime', 'react-native']
}
config.transformer.getTransformOptions = async () => ({ transform })

module.exports = config
