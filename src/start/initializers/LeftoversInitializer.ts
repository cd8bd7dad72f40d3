import { transient } from '@core/container/container'
import { loadUnconfirmed } from '@core/network/unconfirmedChanges'
import { clearFiles } from '@platform/files/clearFiles'
import { endCookieSession } from '@platform/web-pages/cookies'
import { AppInitializer } from './AppInitializer'

/** Deletes session cookies and files that an earlier launch has left behind, because the phone killed the app. */
@transient()
export class LeftoversInitializer extends AppInitializer {
  protected async execute() {
    endCookieSession()
    clearFiles()
    // Loading the unconfirmed changes also deletes the expired ones.
    await loadUnconfirmed()
  }
}
