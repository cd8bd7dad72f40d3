/*
 * Builds the registry from which React Native and older packages get their native modules.
 * Constants and callable members are kept in two tables, and a proxy joins them into one
 * `fakeModule` when a name is first read. Modules known to be absent give `null` silently, while
 * unknown ones also give `null` but are reported to the engine. Storage, views and alerts are
 * passed in, so the modules act on state that their owners can see as well.
 */
import type { Platform } from '../builds'
import type { Engine, Globals } from '../Engine'
import type { Views } from '../Views'
import { animated } from './animated'
import { fakeModule, noOps } from './fakeModule'
import type { NativeAlerts } from './NativeAlerts'
import { asyncStorage, cookieManager, type Memory } from './storage'

/**
 * In density-independent units. At the scale of 3 set below, it equals 1170 by 2532 physical
 * pixels.
 */
export const screen = { width: 390, height: 844 }
/**
 * The top inset is also the height that `StatusBarManager` reports, so the two can't drift apart.
 */
export const insets = { top: 47, bottom: 34, left: 0, right: 0 }

const reactNativeVersion = { major: 0, minor: 85, patch: 3, prerelease: null }
/**
 * The keys are the values of `Platform`, by which the table is indexed. The fields differ because
 * React Native reads its version from `osVersion` on iOS and from `Version` on Android.
 */
const platformConstants = {
  ios: { osVersion: '18.5', systemName: 'iOS', interfaceIdiom: 'phone', forceTouchAvailable: false },
  android: { Version: 35, Release: '15', Model: 'Pixel 8', Brand: 'google', Manufacturer: 'Google', uiMode: 'normal' }
}

/** Modules that these builds lack on phones, too. Packages work without them. */
const absent = [
  ...['KVOAuth', 'RNEdgeToEdge'],
  ...['EXDevLauncher', 'ExpoGo', 'NativeUnimoduleProxy', 'PlatformLocalStorage', 'RNC_AsyncSQLiteDBStorage'],
  ...['DetectSoftNav', 'AppMetricsModule'],
  ...['NativeIntersectionObserverCxx', 'NativeMutationObserverCxx', 'NativePerformanceObserverCxx']
]

/** Modules that the app requests, but that have nothing to do here. */
const idle = [
  ...[
    'DeviceEventManager',
    'FileReaderModule',
    'KeyboardObserver',
    'ModalManager',
    'RNCMaterialDatePicker',
    'RNCMaterialTimePicker',
    'RNSModule',
    'ReanimatedModule'
  ],
  // Maps stay empty.
  ...[
    'Camera',
    'Images',
    'Location',
    'MapView',
    'Network',
    'Offline',
    'StaticMap',
    'TransformRequest',
    'VectorSource'
  ].map(name => `MLRN${name}Module`)
]

/** React Native's own modules, and those of packages that use its registry. */
export function reactNativeModules(
  engine: Engine,
  platform: Platform,
  memory: Memory,
  views: Views,
  alerts: NativeAlerts,
  others: Globals
): Globals {
  // Window and screen share this object, so the app sees a window that fills the whole screen.
  const dimensions = { ...screen, scale: 3, fontScale: 1 }
  // Values that a module returns from `getConstants`. A name listed only here, such as
  // `SourceCode`, still counts as an existing module.
  const constants: Globals = {
    PlatformConstants: { ...platformConstants[platform], isTesting: false, reactNativeVersion },
    DeviceInfo: { Dimensions: { window: dimensions, screen: dimensions }, isEdgeToEdge: platform === 'android' },
    SourceCode: { scriptURL: 'file:///main.jsbundle' },
    I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_SG' },
    StatusBarManager: { HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 },
    AppState: { initialAppState: 'active' },
    ReactNativeBlobUtil: { CacheDir: '/caches' },
    SettingsManager: { settings: {} },
    RNCSafeAreaContext: { initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...screen } } }
  }
  // For queries that take a callback. It answers before the query returns, and the answer is no.
  const isOff = (done: (isOn: boolean) => void) => done(false)
  // Passed unchanged to each idle callback: the time remaining stays at 50 ms however long the
  // callback runs.
  const deadline = { didTimeout: false, timeRemaining: () => 50 }

  // The order matters where names repeat: entries after `alerts.modules` replace those of the
  // alerts, and `others` comes last and replaces anything above it. A replaced module is replaced
  // whole, not merged.
  const members: Globals = {
    NativeMicrotasksCxx: { queueMicrotask: (callback: () => void) => queueMicrotask(engine.guard(callback)) },
    NativeIdleCallbacksCxx: {
      // Returns the handle of the timer, which is what `cancelIdleCallback` needs, since that is
      // `clearTimeout` itself.
      requestIdleCallback: (callback: (deadline: object) => void) =>
        setTimeout(() => engine.guard(callback)(deadline), 1),
      cancelIdleCallback: clearTimeout
    },
    ...alerts.modules,
    NativePerformanceCxx: { now: () => performance.now() },
    BlobModule: noOps('createFromParts', 'addNetworkingHandler', 'release'),
    KeyboardController: noOps('preload', 'setInputMode', 'setDefaultMode', 'viewPositionInWindow', 'dismiss'),
    StatusBarManager: noOps(
      'setStyle',
      'setHidden',
      'setColor',
      'setTranslucent',
      'setNetworkActivityIndicatorVisible'
    ),
    MLRNCameraModule: noOps('setStop'),
    MLRNLogModule: { onLog: () => ({ remove() {} }), ...noOps('setLogLevel', 'start', 'stop') },
    // Every document is already on the phone.
    ReactNativeBlobUtil: {
      // Ignores the path and reports a file of one byte for any of them. Errors come first in this
      // callback, hence the `null`.
      stat: (_path: string, done: (error: null, found: object) => void) =>
        engine.guard(done)(null, engine.copy({ size: 1, lastModified: Date.now() }))
    },
    FrameRateLogger: noOps('beginScroll', 'endScroll'),
    SoundManager: noOps('playTouchSound'),
    CookieManager: cookieManager(memory),
    AccessibilityInfo: { isReduceMotionEnabled: isOff, isTouchExplorationEnabled: isOff },
    AccessibilityManager: {
      getCurrentReduceMotionState: isOff,
      getCurrentVoiceOverState: isOff,
      ...noOps('announceForAccessibilityWithOptions')
    },
    NativeDOMCxx: views.dom,
    RNCAsyncStorage: asyncStorage(engine, memory),
    ExceptionsManager: {
      // Prefers the raw stack. If there is no extra data, the message alone is reported.
      reportException: ({ message, extraData }: Globals) =>
        engine.reportError('An exception', { stack: extraData?.rawStack ?? message })
    },
    AppState: { getCurrentAppState: (done: (state: object) => void) => done({ app_state: 'active' }) },
    Appearance: { getColorScheme: () => 'light' },
    NativeAnimatedModule: animated(engine),
    NativeAnimatedTurboModule: animated(engine),
    ...others
  }

  // Holds the modules built so far. Entries appear on first read, so listing the keys of the proxy
  // shows only modules already used.
  const modules: Globals = {}
  return new Proxy(modules, {
    get(_, name) {
      if (typeof name === 'symbol') return
      // React Native's registry treats `null` as a missing module, which lets packages fall back
      // without an error.
      if (absent.includes(name)) return null
      // Without values, feature flags have React Native's defaults.
      if (name === 'NativeReactNativeFeatureFlagsCxx') return {}
      // A module needs an entry in just one of the three places. `StatusBarManager` is in two and
      // gets both its methods and its constants, while `DeviceInfo` has only constants.
      if (!(name in members) && !(name in constants) && !idle.includes(name)) {
        engine.reportError(`The app uses the native module ${name}, which phone/native lacks`)
        return null
      }
      // Cached so that repeated reads give the same object, with the members that `fakeModule` has
      // added to it.
      modules[name] ??= fakeModule(engine, name, {
        // Comes before the spread, so a module that brings its own `getConstants` keeps it.
        // Without constants, the app gets an empty object.
        getConstants: () => engine.copy(constants[name] ?? {}),
        ...members[name]
      })
      return modules[name]
    }
  })
}
