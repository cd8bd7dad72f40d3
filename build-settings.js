// A build is defined by its market, the flavor that the project's own tools set, and an optional JSON file of settings.
// All of this reaches the app as constants, so each combination has its own bundler cache.
const { readFileSync } = require('node:fs')
const services = require('./services')

const markets = ['singapore', 'malaysia', 'thailand', 'sembrio']

/** Markets in the settings' addresses, in the order of preference. */
const codes = { singapore: ['sg'], malaysia: ['my'], thailand: ['th'], sembrio: ['sembrio', 'my'] }

/** Uses the market's own address as `all`, because parts of the app look up other markets' addresses or `all`. */
function completeAddresses(market, addresses) {
  for (const environments of Object.values(addresses)) {
    for (const byMarket of Object.values(environments)) {
      const own = codes[market].find(code => byMarket[code])
      if (own) byMarket.all ||= byMarket[own]
    }
  }
}

/** Settings that releases have to replace, because their defaults only work with the sandbox or are fictitious. */
const sharedSettings = [
  'analyticsWriteKey',
  'clientIdentification',
  'featureFlagsClientKey',
  'geocoding.referer',
  'mapTiles.address',
  'mapTiles.attribution',
  'plusCodes.helpPage',
  'plusCodes.illustration',
  'plusCodes.mapPage'
]
const kelvaroSettings = code => [
  ...sharedSettings,
  'adProductDefaultTime',
  'competitor.ending',
  'competitor.name',
  `customerCare.emails.${code}`,
  `customerCare.enquiryPhones.${code}`,
  `customerCare.phones.${code}`,
  'feedbackChat',
  'marketplaceDomains',
  'ownDomains',
  'sellWithMeAnimation',
  'sellerPitchIllustration',
  'verifiedListingVideo'
]
const requiredSettings = {
  singapore: [...kelvaroSettings('sg'), 'lexmireVideos', 'supportDesk'],
  malaysia: [...kelvaroSettings('my'), 'legacyImageHost', 'technicalAssistance.my'],
  thailand: kelvaroSettings('th'),
  sembrio: [
    ...sharedSettings,
    'legacyImageHost',
    'sembrioCare.email',
    'sembrioCare.phone',
    'sembrioCare.whatsApp',
    'sembrioSignIn',
    'sembrioWebClientId'
  ]
}

function isMissing(settings, path) {
  const value = path.split('.').reduce((parent, name) => parent?.[name], settings)
  return !value || value.length === 0
}

/**
 * Throws if the app would use the sandbox, or show agents fictitious contacts. It would even send the agent's token to
 * the sandbox's address.
 */
function assertComplete(market, settings, isForBrowsers) {
  const required = [...requiredSettings[market]]
  // Browsers update the app by reloading it.
  if (!isForBrowsers) required.push(`appleStorePages.${codes[market][0]}`)
  const missing = {
    'production address of': services[market].filter(name => !settings.addresses?.[name]?.production?.all),
    'value for': required.filter(path => isMissing(settings, path))
  }
  const errors = Object.entries(missing).filter(([, names]) => names.length > 0)
  if (errors.length === 0) return
  const lines = errors.map(([what, names]) => `SETTINGS_FILE has no ${what}: ${names.join(', ')}`)
  throw new Error([...lines, 'src/platform/build/settings.ts explains each setting.'].join('\n'))
}

/** Throws if phones would run updates from the network without checking their signatures. */
function assertSigned({ scriptUpdates: { address, certificate } = {} }) {
  if (address && !certificate) throw new Error('SETTINGS_FILE has an address for scriptUpdates, but no certificate')
}

/** Removes the secrets of other back ends, because anyone can read what a release contains. */
function dropOtherSecrets(settings) {
  const { backEnd = 'Production', clientIdentification, sembrioSignIn } = settings
  const own = backEnd === 'Production' ? 'production' : 'nonProduction'
  if (clientIdentification)
    settings.clientIdentification = { production: {}, nonProduction: {}, [own]: clientIdentification[own] }
  if (sembrioSignIn) settings.sembrioSignIn = { production: sembrioSignIn.production }
  delete settings.sembrioWebCredentials
}

/** For Xcode and Android Studio, which don't know the variables that a native project was created with. */
const unnamed = `A release needs to know its market, as in BUILD_PROFILE=malaysia, and its SETTINGS_FILE.
For Xcode, export both in ios/.xcode.env.local; for Android Studio, in the terminal that starts it.`

function readBuildSettings(env = process.env) {
  if (!env.BUILD_PROFILE && env.NODE_ENV === 'production') throw new Error(unnamed)
  const market = env.BUILD_PROFILE || 'singapore'
  if (!markets.includes(market)) {
    throw new Error(`BUILD_PROFILE is "${market}"; it must be one of ${markets.join(', ')}`)
  }
  const settings = env.SETTINGS_FILE ? JSON.parse(readFileSync(env.SETTINGS_FILE, 'utf8')) : {}
  completeAddresses(market, settings.addresses ?? {})
  if (env.SANDBOX_URL) settings.sandboxUrl = env.SANDBOX_URL
  if (env.BUILD_FLAVOR) settings.flavor ??= env.BUILD_FLAVOR
  const flavor = settings.flavor ?? (env.NODE_ENV === 'production' ? 'release' : 'internal')
  if (env.SETTINGS_FILE && flavor === 'release' && !settings.sandboxUrl) {
    assertComplete(market, settings, env.BUILD_PLATFORM === 'web')
  }
  assertSigned(settings)
  if (flavor === 'release') dropOtherSecrets(settings)
  return { market, settings }
}

module.exports = { markets, codes, readBuildSettings }
