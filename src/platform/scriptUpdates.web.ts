import { flushProtectedStores } from './protectedStore'

/** A browser always loads the newest scripts; all that is left is to load them again. */
export const scriptUpdates = {
  isEnabled: false,
  runningUpdate: null as string | null,
  isEmbedded: true,
  check: async () => false,
  download: async () => {},

  /** Without a connection there is nothing to load, and the page would be gone. */
  get canReload() {
    return navigator.onLine
  },

  async reload() {
    await flushProtectedStores()
    location.reload()
  }
}
