const { withAndroidManifest } = require('expo/config-plugins')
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
const brand = market === 'sembrio' ? { look: 'sembrio', color: '#0C59BC' } : { look: 'kelvaro', color: '#C20000' }

// The type faces of the design system. Android needs their names told, iOS reads them from the files.
const faces = [
  ['Poppins-SemiBold', 'poppins/600SemiBold/Poppins_600SemiBold.ttf', 600],
  ['Poppins-Regular', 'poppins/400Regular/Poppins_400Regular.ttf', 400],
  ['Inter-Regular', 'inter/400Regular/Inter_400Regular.ttf', 400],
  ['Mulish-Bold', 'mulish/700Bold/Mulish_700Bold.ttf', 700],
  ['Mulish-SemiBold', 'mulish/600SemiBold/Mulish_600SemiBold.ttf', 600],
  ['Mulish-Medium', 'mulish/500Medium/Mulish_500Medium.ttf', 500],
  ['Mulish-Regular', 'mulish/400Regular/Mulish_400Regular.ttf', 400],
  ['Mulish-Light', 'mulish/300Light/Mulish_300Light.ttf', 300]
].map(([fontFamily, file, weight]) => ({ fontFamily, path: `./node_modules/@expo-google-fonts/${file}`, weight }))
const fonts = {
  ios: { fonts: faces.map(({ path }) => path) },
  android: { fonts: faces.map(({ fontFamily, path, weight }) => ({ fontFamily, fontDefinitions: [{ path, weight }] })) }
}

/** Android hides other apps from those that do not name them. Only debug builds draw over others. */
const withOwnManifest = config =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    const { manifest } = modResults
    const { queries = [{}] } = manifest
    queries[0].package = [{ $: { 'android:name': 'com.whatsapp' } }]
    const isWanted = ({ $ }) => $['android:name'] !== 'android.permission.SYSTEM_ALERT_WINDOW'
    Object.assign(manifest, { queries, 'uses-permission': manifest['uses-permission']?.filter(isWanted) })
    return { modResults, ...rest }
  })

const photosPermission = 'Choose photos and videos for your listings.'

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name,
  slug: 'dorvelle',
  // Each flavour has its own, or a link might open the other one's app.
  scheme: market === 'sembrio' ? 'sembriomy-pro' : 'dorvelle',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `./assets/icon-${brand.look}.png`,
  runtimeVersion: { policy: 'appVersion' },
  ios: { bundleIdentifier: id, supportsTablet: false },
  android: {
    package: id,
    // The libraries ask for more than the app uses.
    blockedPermissions: ['ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION', 'RECORD_AUDIO'].map(
      name => `android.permission.${name}`
    ),
    adaptiveIcon: { foregroundImage: `./assets/icon-foreground-${brand.look}.png`, backgroundColor: brand.color }
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    withOwnManifest,
    ['expo-font', fonts],
    'expo-sqlite',
    '@maplibre/maplibre-react-native',
    'expo-secure-store',
    'expo-iap',
    [
      'expo-image-picker',
      {
        photosPermission,
        cameraPermission: 'Take photos of your listings.',
        // Pages that take films use the camera, too.
        microphonePermission: 'Record sound with the videos of your listings.'
      }
    ],
    [
      'expo-media-library',
      {
        photosPermission,
        savePhotosPermission: 'Keep the videos of your listings.',
        granularPermissions: ['photo', 'video']
      }
    ],
    ['expo-splash-screen', { image: `./assets/launch-${brand.look}.png`, imageWidth: 96, backgroundColor: '#FFFFFF' }]
  ]
}
