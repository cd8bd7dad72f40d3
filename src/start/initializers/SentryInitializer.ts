import { transient } from '@core/container/container'
import { crashReports } from '@platform/crashReports'
import { scriptUpdates } from '@platform/scriptUpdates'
import { AppInitializer } from './AppInitializer'

/** Tags crash reports with the version of the running JavaScript bundle. */
@transient()
export class SentryInitializer extends AppInitializer {
  protected async execute() {
    crashReports.setTag('script-update-id', scriptUpdates.runningUpdate ?? 'none')
    crashReports.setTag('script-update-embedded', String(scriptUpdates.isEmbedded))
  }
}
