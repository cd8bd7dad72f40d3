// What a build is made with: its market, the flavor that the project's own tools ask for, and, optionally,
// a JSON file of settings.
// Both reach the app as constants, so every combination has a bundler cache of its own.
const { readFileSync } = require('node:fs')

const markets = ['singapore', 'malaysia', 'thailand', 'sembrio']

function readBuildSettings(env = process.env) {
  const market = env.BUILD_PROFILE || 'singapore'
  if (!markets.includes(market)) {
    throw new Error(`BUILD_PROFILE is "${market}"; it must be one of ${markets.join(', ')}`)
  }
  const settings = env.SETTINGS_FILE ? JSON.parse(readFileSync(env.SETTINGS_FILE, 'utf8')) : {}
  if (env.SANDBOX_URL) settings.sandboxUrl = env.SANDBOX_URL
  if (env.BUILD_FLAVOR) settings.flavor ??= env.BUILD_FLAVOR
  return { market, settings }
}

module.exports = { markets, readBuildSettings }
