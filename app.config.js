const { relative, resolve } = require('node:path')
const { AndroidConfig, withAndroidManifest, withMainActivity } = require('expo/config-plugins')
const { readBuildSettings } = require('./build-settings')
const { version } = require('./package.json')
const { withWebLinks } = require('./web-links')

const { market, settings } = readBuildSettings()

const identities = {
  singapore: { name: 'Dorvelle', id: 'com.dorvelle.agent.sg' },
  malaysia: { name: 'Dorvelle', id: 'com.dorvelle.agent.my' },
  thailand: { name: 'Dorvelle', id: 'com.dorvelle.agent.th' },
  sembrio: { name: 'Sembrio Dorvelle', id: 'com.dorvelle.agent.sembrio' }
}
const { name, id } = identities[market]
const brand = market === 'sembrio' ? { look: 'sembrio', color: '#0C59BC' } : { look: 'kelvaro', color: '#C20000' }

// The design system's fonts. Android needs their names, while iOS reads them from the files.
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

/** More changes that the app handles itself. On any other, Android recreates the screen and loses what was typed. */
const borneChanges = ['fontScale', 'density', 'locale', 'layoutDirection', 'fontWeightAdjustment']

/** Lets the app find WhatsApp, which has to be listed. Drops the overlay permission, which only debug builds need. */
const withOwnManifest = config =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    const { manifest } = modResults
    const { queries = [{}] } = manifest
    queries[0].package = [{ $: { 'android:name': 'com.whatsapp' } }]
    const isWanted = ({ $ }) => $['android:name'] !== 'android.permission.SYSTEM_ALERT_WINDOW'
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(modResults)
    activity['android:configChanges'] = [activity['android:configChanges'], ...borneChanges].join('|')
    Object.assign(manifest, { queries, 'uses-permission': manifest['uses-permission']?.filter(isWanted) })
    return { modResults, ...rest }
  })

/**
 * When Android restores the app, even a day later, it delivers the link or notification that once opened the app again,
 * so drop that one. Keep a new one that causes the restore: it arrives before Expo listens.
 */
const withFreshLinks = config =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    const start = 'super.onCreate(null)'
    if (!modResults.contents.includes(start)) throw new Error(`MainActivity has no ${start} any more`)
    const contents = modResults.contents
      .replace(
        start,
        `val isBroughtBack = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isBroughtBack) intent = android.content.Intent(this, javaClass)
    ${start}`
      )
      .replace(
        /\}\s*$/,
        `
  override fun onNewIntent(intent: android.content.Intent) {
    intent.data?.let { expo.modules.linking.ExpoLinkingModule.initialURL = it }
    expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener().onNewIntent(intent)
    super.onNewIntent(intent)
  }
}
`
      )
    return { modResults: { ...modResults, contents }, ...rest }
  })

/** App stores accept each version only once, and only higher ones. */
const [major, minor, patch] = version.split('.').map(Number)
const versionCode = major * 1_000_000 + minor * 1000 + patch

const { address, certificate } = settings.scriptUpdates ?? {}
const updates = address
  ? {
      url: address,
      codeSigningCertificate: relative(__dirname, resolve(certificate)),
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      // The app looks for updates when it starts. The library only has to do so if the app crashes before.
      checkAutomatically: 'ON_ERROR_RECOVERY'
    }
  : undefined

/** Reasons that iOS shows when it asks for a permission. */
const reasons = {
  NSPhotoLibraryUsageDescription: 'Choose photos and videos for your listings.',
  NSPhotoLibraryAddUsageDescription: 'Keep the videos of your listings.',
  NSCameraUsageDescription: 'Take photos of your listings.',
  // Needed by web pages that record videos.
  NSMicrophoneUsageDescription: 'Record sound with the videos of your listings.',
  // The app never asks for the location, but the map library can.
  NSLocationWhenInUseUsageDescription: 'Show where you are on the map.'
}
const thaiReasons = {
  NSPhotoLibraryUsageDescription: 'เลือกรูปภาพและวิดีโอสำหรับประกาศของคุณ',
  NSPhotoLibraryAddUsageDescription: 'บันทึกวิดีโอของประกาศไว้ในโทรศัพท์',
  NSCameraUsageDescription: 'ถ่ายรูปสำหรับประกาศของคุณ',
  NSMicrophoneUsageDescription: 'บันทึกเสียงในวิดีโอของประกาศ',
  NSLocationWhenInUseUsageDescription: 'แสดงตำแหน่งของคุณบนแผนที่'
}

// Permissions that libraries request, but the app doesn't use.
const unused = ['ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION', 'RECORD_AUDIO', 'RECEIVE_BOOT_COMPLETED']
// Only Kelvaro shows the phone's albums itself.
if (market === 'sembrio') unused.push('READ_MEDIA_IMAGES', 'READ_MEDIA_VIDEO', 'READ_MEDIA_VISUAL_USER_SELECTED')

/** The channel of notifications that arrive while the app is closed: the same as in `pushNotifications.native.ts`. */
const channelId = 'expo_notifications_fallback_notification_channel'

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name,
  slug: 'dorvelle',
  // Each flavour has its own scheme, or a link might open the other one's app.
  scheme: market === 'sembrio' ? 'sembriomy-pro' : 'dorvelle',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `./assets/icon-${brand.look}.png`,
  // Phones only run script updates for this version, and each release has a new one, as native code may have changed.
  runtimeVersion: `${market}-${version}`,
  updates,
  ios: {
    bundleIdentifier: id,
    buildNumber: version,
    supportsTablet: false,
    // Native UI, such as pickers, follows the agent's language.
    infoPlist: {
      ...reasons,
      CFBundleAllowMixedLocalizations: true,
      // iOS only reports whether an app is installed if its scheme is listed here.
      LSApplicationQueriesSchemes: ['whatsapp']
    }
  },
  ...(market === 'thailand' && { locales: { th: { ios: thaiReasons } } }),
  android: {
    package: id,
    versionCode,
    blockedPermissions: unused.map(name => `android.permission.${name}`),
    googleServicesFile: settings.firebaseFile,
    adaptiveIcon: { foregroundImage: `./assets/icon-foreground-${brand.look}.png`, backgroundColor: brand.color }
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    withOwnManifest,
    withFreshLinks,
    withWebLinks,
    ['expo-font', fonts],
    'expo-sqlite',
    '@maplibre/maplibre-react-native',
    'expo-secure-store',
    'expo-iap',
    'expo-image-picker',
    ['expo-media-library', { granularPermissions: ['photo', 'video'] }],
    ['expo-notifications', { icon: './assets/notification.png', color: brand.color, defaultChannel: channelId }],
    ['expo-splash-screen', { image: `./assets/launch-${brand.look}.png`, imageWidth: 96, backgroundColor: '#FFFFFF' }]
  ]
}
