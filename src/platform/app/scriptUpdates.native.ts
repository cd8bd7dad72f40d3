import * as Updates from 'expo-updates'
import { DevSettings } from 'react-native'
import { flushProtectedStores } from '../storage/protectedStore'

/** Over-the-air updates of the JavaScript bundle. */
export const scriptUpdates = {
  isEnabled: Updates.isEnabled,
  /** ID of the running update; `null` for the bundle that came with the installed app. */
  runningUpdate: Updates.updateId,
  isEmbedded: Updates.isEmbeddedLaunch,
  check: async () => (await Updates.checkForUpdateAsync()).isAvailable,
  download: async () => void (await Updates.fetchUpdateAsync()),

  canReload: true,

  async reload() {
    await flushProtectedStores()
    // Development builds load their scripts from the bundler, and reject `reloadAsync`.
    if (__DEV__) DevSettings.reload()
    else await Updates.reloadAsync()
  }
}
