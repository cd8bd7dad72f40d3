import { scriptUpdates } from '@platform/app/scriptUpdates'
import { startMetrics } from '@platform/app/startMetrics'
import { application } from '@platform/build/application'
import { settings } from '@platform/build/settings'
import { device } from '@platform/device/device'
import { allowPageUnload } from '@platform/navigation/confirmBeforeUnload'
import { Subject } from 'rxjs'

/** Emits when the whole app has to remount. */
export const rerenderSubject = new Subject<void>()

const loaded = Date.now()

/** Data about the installed app and the phone. */
export const Application = {
  isInternal: settings.flavor === 'internal',
  version: application.version,
  build: application.build,
  versionSuffix: settings.flavor === 'internal' ? '-internal' : '',
  appName: 'Sembrio',
  OS: { version: device.systemVersion, model: device.model },
  sdk: device.sdk,
  insets: { topInset: device.topInset },
  deepLinkScheme: 'sembriomy-pro',

  /** Restarts the app, which clears everything in memory. */
  async restart(): Promise<void> {
    // Don't reload the page while the browser is offline, because the page couldn't load again.
    if (!scriptUpdates.canReload) return rerenderSubject.next()
    allowPageUnload()
    await scriptUpdates.reload()
  },

  /** Reports the start-up time when the first screen is visible. */
  onJSBootstrapped: (): void => startMetrics.addMetric('js_bootstrapped', Date.now() - loaded)
}
