import * as Updates from 'expo-updates'
import { flushProtectedStores } from './protectedStore'

/** Updates of the app's scripts that arrive without the store. */
export const scriptUpdates = {
  isEnabled: Updates.isEnabled,
  /** The running update; null for the scripts that came with the installed app. */
  runningUpdate: Updates.updateId,
  isEmbedded: Updates.isEmbeddedLaunch,
  check: async () => (await Updates.checkForUpdateAsync()).isAvailable,
  download: async () => void (await Updates.fetchUpdateAsync()),

  canReload: true,

  async reload() {
    await flushProtectedStores()
    await Updates.reloadAsync()
  }
}
