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

const photosPermission = 'Choose photos and videos for your listings.'

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name,
  slug: 'dorvelle',
  // Each flavour has its own, or a link might open the other one's app.
  scheme: market === 'sembrio' ? 'sembriomy-pro' : 'dorvelle',
  version,
  orientation: 'portrait',
  icon: `./assets/icon-${brand.look}.png`,
  runtimeVersion: { policy: 'appVersion' },
  ios: { userInterfaceStyle: 'light', bundleIdentifier: id, supportsTablet: false },
  android: {
    package: id,
    adaptiveIcon: { foregroundImage: `./assets/icon-foreground-${brand.look}.png`, backgroundColor: brand.color }
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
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
        microphonePermission: false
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
