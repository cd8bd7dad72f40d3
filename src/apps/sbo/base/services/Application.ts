import { application } from '@platform/application'
import { letPageGo } from '@platform/askBeforePageGoes'
import { device } from '@platform/device'
import { scriptUpdates } from '@platform/scriptUpdates'
import { settings } from '@platform/settings'
import { startMetrics } from '@platform/startMetrics'
import { Subject } from 'rxjs'

/** The flavour is to be drawn anew, with empty state. */
export const redrawSubject = new Subject<void>()

const loaded = Date.now()

/** Facts about the installed app and its phone. */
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

  /** All that is in memory is gone afterwards. */
  async restart(): Promise<void> {
    // A browser without a connection would lose the page.
    if (!scriptUpdates.canReload) return redrawSubject.next()
    letPageGo()
    await scriptUpdates.reload()
  },

  /** The first screen is there. */
  onJSBootstrapped: (): void => startMetrics.addMetric('js_bootstrapped', Date.now() - loaded)
}
