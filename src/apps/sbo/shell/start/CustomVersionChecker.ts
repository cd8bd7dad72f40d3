import { Application } from '../../base/services/Application'
import { fetchConfiguration } from './fetchConfiguration'
import { versionCompare } from './versionCompare'

/** Finds out whether this version of the app may still run. No failure keeps the agent out. */
export const CustomVersionChecker = {
  /** Testers may go on with an old version. */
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
