// What a build is made with: its market, the flavor that the project's own tools ask for, and, optionally,
// a JSON file of settings.
// Both reach the app as constants, so every combination has a bundler cache of its own.
const { readFileSync } = require('node:fs')
const services = require('./services')

const markets = ['singapore', 'malaysia', 'thailand', 'sembrio']

const codes = { singapore: ['sg'], malaysia: ['my'], thailand: ['th'], sembrio: ['sembrio', 'my'] }

/** Parts of the app ask for different markets' addresses, or for the one of all: the build's own serves them all. */
function completeAddresses(market, addresses) {
  for (const environments of Object.values(addresses)) {
    for (const byMarket of Object.values(environments)) {
      const own = codes[market].find(code => byMarket[code])
      if (own) byMarket.all ||= byMarket[own]
    }
  }
}

/** Else the app would ask the sandbox's address, and tell it the agent's token. */
function assertComplete(market, { addresses = {} }) {
  const wanted = services[market === 'sembrio' ? 'sembrio' : 'kelvaro']
  const missing = wanted.filter(service => !addresses[service]?.production?.all)
  if (missing.length > 0) throw new Error(`SETTINGS_FILE has no production address of: ${missing.join(', ')}`)
}

/** Whoever has a release can read what is in it: the secrets of other back ends stay out. */
function dropOtherSecrets(settings) {
  const { backEnd = 'Production', clientIdentification, sembrioSignIn } = settings
  const own = backEnd === 'Production' ? 'production' : 'nonProduction'
  if (clientIdentification)
    settings.clientIdentification = { production: {}, nonProduction: {}, [own]: clientIdentification[own] }
  if (sembrioSignIn) settings.sembrioSignIn = { production: sembrioSignIn.production }
  delete settings.sembrioWebCredentials
}

/** Xcode and Android Studio do not know the variables that a native project was made with. */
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
  if (env.SETTINGS_FILE && flavor === 'release' && !settings.sandboxUrl) assertComplete(market, settings)
  if (flavor === 'release') dropOtherSecrets(settings)
  return { market, settings }
}

module.exports = { markets, readBuildSettings }
