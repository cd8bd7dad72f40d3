import { Application } from '../../base/services/Application'
import { fetchConfiguration } from './fetchConfiguration'
import { versionCompare } from './versionCompare'

/** Checks whether this version of the app is still supported. A failed check counts as yes. */
export const CustomVersionChecker = {
  /** Lets testers continue with an old version. */
  skipped: false,

  async unsupported(): Promise<boolean> {
    if (this.skipped) return false
    try {
      const { isFound, configuration } = await fetchConfiguration()
      return isFound && versionCompare(configuration.android ?? '', Application.version, { zeroExtend: true }) === 1
    } catch {
      return false
    }
  }
}
