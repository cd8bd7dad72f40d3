import { transient } from '@core/container/container'
import { loadUnconfirmed } from '@core/network/unconfirmedChanges'
import { clearFiles } from '@platform/clearFiles'
import { endCookieSession } from '@platform/cookies'
import { AppInitializer } from './AppInitializer'

/** Deletes what is left of a launch that the phone has ended. */
@transient()
export class LeftoversInitializer extends AppInitializer {
  protected async execute() {
    endCookieSession()
    clearFiles()
    // Reading the entries also deletes the expired ones.
    await loadUnconfirmed()
  }
}
