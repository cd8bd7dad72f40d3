import { Application } from '../../base/services/Application'
import { fetchConfiguration } from './fetchConfiguration'
import { versionCompare } from './versionCompare'

/** Checks whether this version of the app is still supported. If the check fails, the version counts as supported. */
export const CustomVersionChecker = {
  /** Set to true when a tester chooses to continue with an old version. */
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
