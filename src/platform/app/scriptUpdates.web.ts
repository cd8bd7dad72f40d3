import { flushProtectedStores } from '../storage/protectedStore'

/** Browsers always load the newest scripts, so a reload is enough. */
export const scriptUpdates = {
  isEnabled: false,
  runningUpdate: null as string | null,
  isEmbedded: true,
  check: async () => false,
  download: async () => {},

  /** A reload without a connection would lose the page. */
  get canReload() {
    return navigator.onLine
  },

  async reload() {
    await flushProtectedStores()
    location.reload()
  }
}
