import { transient } from '@core/container/container'
import { recallUnanswered } from '@core/network/unanswered'
import { clearFiles } from '@platform/clearFiles'
import { endCookieSession } from '@platform/cookies'
import { AppInitializer } from './AppInitializer'

/** Removes what a launch has left that the phone ended. */
@transient()
export class LeftoversInitializer extends AppInitializer {
  protected async execute() {
    endCookieSession()
    clearFiles()
    // Drops those that nobody waits for any more.
    await recallUnanswered()
  }
}
