/*
 * Sets up `globals.expo`, the object through which Expo packages reach native code. The
 * implementations are gathered in one table, and a proxy wraps an entry with `fakeModule` when the
 * app first reads its name. State such as memory, files and open purchases belongs to the caller
 * and is only passed on to the modules that use it. A name that is in no table or list is reported
 * to the engine as an error.
 */
import type { Engine, Globals } from '../Engine'
import { appStore } from './appStore'
import type { Connection } from './Connection'
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './expoClasses'
import { fakeModule, noOps } from './fakeModule'
import type { Files } from './files'
import { mediaLibrary } from './library'
import type { Notifications } from './Notifications'
import { expoFetch } from './network'
import { expoSqlite, type Memory, secureStore } from './storage'
import { VideoPlayer } from './video'

/** Modules that installed apps never have. */
const absent = ['EXDevLauncher', 'ExpoDevLauncher', 'ExpoGo', 'NativeModulesProxy']

/** Modules that the app requests, but that have nothing to do here. */
const idle = ['ExpoBlur', 'ExpoFontUtils', 'ExpoLinearGradient', 'ExpoCryptoAES']

const viewConfigs: Globals = {
  ExpoImage: {
    validAttributes: { source: true },
    directEventTypes: { topLoad: { registrationName: 'onLoad' }, topDisplay: { registrationName: 'onDisplay' } }
  }
}

interface Parts {
  memory: Memory
  files: Files
  connection: Connection
  notifications: Notifications
  openPurchases: Map<string, Globals>
}

/**
 * Has to be awaited before code that reads `globals.expo` runs, because the object is assigned
 * only after SQLite has loaded.
 */
export async function installExpo(
  engine: Engine,
  { memory, files, connection, notifications, openPurchases }: Parts,
  reload: () => void
): Promise<void> {
  // Later entries replace earlier ones of the same name, so the literals below win over the spread
  // modules of files and notifications. Spreading `false` adds nothing, so on iOS reading
  // `PageStorage` ends in the error report below.
  const members: Globals = {
    ...files.modules(engine),
    ...notifications.modules(engine),
    ExpoMediaLibrary: mediaLibrary(engine, files),
    ExpoVideo: { VideoPlayer },
    ExpoFetchModule: expoFetch(engine, connection.fetch, memory),
    ExpoSQLite: await expoSqlite(engine),
    ExpoSecureStore: secureStore(memory),
    ExpoNetwork: connection.module(engine),
    ExpoCrypto: {
      // Fills the array in place and returns it. Storing into a `Uint8Array` drops the fraction,
      // so 0.999 * 256 = 255.744 becomes 255.
      getRandomValues: (values: Uint8Array) => {
        for (const index of values.keys()) values[index] = Math.random() * 256
        return values
      }
    },
    ExpoLinking: { getLinkingURL: () => null, ...noOps('clearInitialURL') },
    ExpoSplashScreen: noOps('preventAutoHideAsync', 'hideAsync', 'hide'),
    ExpoFontLoader: { getLoadedFonts: () => engine.copy([]), loadAsync: async () => undefined },
    ExpoAsset: { downloadAsync: async (address: string) => address },
    ExpoIap: appStore(engine, files.platform, openPurchases),
    ExpoHaptics: noOps('impactAsync', 'performHapticsAsync'),
    ExpoKeepAwake: { activate: async () => undefined, deactivate: async () => undefined },
    ExpoClipboard: { setStringAsync: async () => true },
    ExponentConstants: { manifest: '{}', deviceName: 'Phone', executionEnvironment: 'bare' },
    ExpoUpdates: {
      isEnabled: false,
      isEmbeddedLaunch: true,
      runtimeVersion: '1',
      manifest: undefined,
      manifestString: undefined,
      updateId: undefined,
      commitTime: undefined,
      channel: undefined,
      initialContext: {},
      reload: async () => reload()
    },
    ...(files.platform === 'android' && { PageStorage: { deleteAll: async () => memory.pages.clear() } }),
    ExpoApplication: { applicationId: 'com.dorvelle.agent', nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' }
  }
  const modules: Globals = {}
  engine.globals.expo = {
    EventEmitter,
    SharedObject,
    SharedRef,
    NativeModule,
    // A view without an entry gets an empty config instead of `undefined`.
    getViewConfig: (name: string) => engine.copy(viewConfigs[name] ?? { validAttributes: {}, directEventTypes: {} }),
    modules: new Proxy(modules, {
      get(_, name) {
        if (typeof name === 'symbol') return
        // Absent modules read as `undefined` without a report, whereas unknown names are reported
        // on each read, since nothing is cached for them.
        if (absent.includes(name)) return
        if (!(name in members) && !idle.includes(name)) {
          engine.reportError(`The app uses the native module ${name}, which phone/native lacks`)
          return
        }
        // The wrapper is cached because `fakeModule` adds members to it over time, and because
        // packages may compare modules by identity. For an idle name, `members[name]` is
        // `undefined`, so the wrapper starts with only the listener methods.
        modules[name] ??= fakeModule(engine, name, members[name])
        return modules[name]
      }
    })
  }
}
