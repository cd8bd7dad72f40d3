const { readBuildSettings } = require('./build-settings')
const { version } = require('./package.json')

const { market } = readBuildSettings()

const identities = {
  singapore: { name: 'Dorvelle', id: 'com.dorvelle.agent.sg' },
  malaysia: { name: 'Dorvelle', id: 'com.dorvelle.agent.my' },
  thailand: { name: 'Dorvelle', id: 'com.dorvelle.agent.th' },
  sembrio: { name: 'Sembrio Dorvelle', id: 'com.dorvelle.agent.sembrio' }
}
const { name, id } = identities[market]

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name,
  slug: 'dorvelle',
  scheme: 'dorvelle',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  runtimeVersion: { policy: 'appVersion' },
  ios: { bundleIdentifier: id, supportsTablet: false },
  android: { package: id },
  web: { bundler: 'metro', output: 'single' },
  plugins: ['expo-sqlite', 'expo-secure-store', 'expo-splash-screen']
}
