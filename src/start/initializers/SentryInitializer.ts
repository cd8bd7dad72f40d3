import { transient } from '@core/container/container'
import { scriptUpdates } from '@platform/app/scriptUpdates'
import { crashReports } from '@platform/vendors/crashReports'
import { AppInitializer } from './AppInitializer'

/** Tags crash reports with the version of the running JavaScript bundle. */
@transient()
export class SentryInitializer extends AppInitializer {
  protected async execute() {
    crashReports.setTag('script-update-id', scriptUpdates.runningUpdate ?? 'none')
    crashReports.setTag('script-update-embedded', String(scriptUpdates.isEmbedded))
  }
}
