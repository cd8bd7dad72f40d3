import { TimeoutError } from '@core/network/errors'
import { withTimeout } from '@core/network/exchange'
import { PerformanceMonitor } from '@platform/app/performanceTraces'
import { scriptUpdates } from '@platform/app/scriptUpdates'
import { startMetrics } from '@platform/app/startMetrics'
import { incomingLinks } from '@platform/links/incomingLinks'
import { networkState } from '@platform/network/networkState'

const checkTrace = 'script_update_check'
const downloadTrace = 'script_update_download'

/** Longest time that the agent waits for a download, in ms. An update that arrives later is used at the next start. */
const downloadTimeout = 20_000

const stopTrace = async (trace: string) => startMetrics.addMetric(trace, await PerformanceMonitor.stopTrace(trace))

const isOnline = () =>
  networkState.fetch().then(
    ({ isConnected }) => !!isConnected,
    () => false
  )

interface Flavour {
  /** Shows or hides `UpdateCover`. */
  setUpdating: (isUpdating: boolean) => void
  /** Resolves when all changes by the agent have been saved. */
  save: () => Promise<void>
  report: (error: unknown) => void
  /** Timeout for the check in ms, if the agent has to wait for it. */
  checkTimeout?: number
}

/**
 * Restarts the app with a newer JavaScript bundle, if there is one. If that fails, the app continues with the current
 * bundle. Resolves to whether the app continues.
 */
export async function updateScripts({ setUpdating, save, report, checkTimeout }: Flavour): Promise<boolean> {
  if (!scriptUpdates.isEnabled || !(await isOnline())) return true
  try {
    // Read the link before the download, during which Kelvaro already follows it.
    const keepOpeningLink = incomingLinks.readForRestart()
    await PerformanceMonitor.startTrace(checkTrace)
    if (!(await withTimeout(checkTimeout ?? false, scriptUpdates.check()))) {
      await stopTrace(checkTrace)
      return true
    }
    setUpdating(true)
    await PerformanceMonitor.startTrace(downloadTrace)
    await withTimeout(downloadTimeout, scriptUpdates.download())
    await stopTrace(downloadTrace)
    await save()
    keepOpeningLink()
    await scriptUpdates.reload()
    return false
  } catch (error) {
    if (!(error instanceof TimeoutError)) report(error)
    setUpdating(false)
    return true
  }
}
