import * as Updates from 'expo-updates'
import { DevSettings } from 'react-native'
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
    // Development builds take their scripts from the bundler, and refuse to reload them this way.
    if (__DEV__) DevSettings.reload()
    else await Updates.reloadAsync()
  }
}
