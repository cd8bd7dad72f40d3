import { TimeoutError } from '@core/network/errors'
import { within } from '@core/network/exchange'
import { networkState } from '@platform/networkState'
import { PerformanceMonitor } from '@platform/performanceTraces'
import { scriptUpdates } from '@platform/scriptUpdates'
import { startMetrics } from '@platform/startMetrics'

const checking = 'script_update_check'
const downloading = 'script_update_download'

/** Longer than that, nobody waits behind the cover: what is under way is there at the next start. */
const longestDownload = 20_000

const record = async (trace: string) => startMetrics.addMetric(trace, await PerformanceMonitor.stopTrace(trace))

const isOnline = () =>
  networkState.fetch().then(
    ({ isConnected }) => !!isConnected,
    () => false
  )

interface Flavour {
  /** Draws `UpdateCover` meanwhile. */
  setUpdating: (isUpdating: boolean) => void
  /** Completes when all that the agent has changed is saved. */
  save: () => Promise<void>
  report: (error: unknown) => void
  /** For how many milliseconds the check may take, where the agent waits for it. */
  patience?: number
}

/**
 * Starts the app again with newer scripts if there are any. If that fails, it goes on with those it has. Tells whether
 * it goes on.
 */
export async function updateScripts({ setUpdating, save, report, patience }: Flavour): Promise<boolean> {
  if (!scriptUpdates.isEnabled || !(await isOnline())) return true
  try {
    await PerformanceMonitor.startTrace(checking)
    if (!(await within(patience ?? false, scriptUpdates.check()))) {
      await record(checking)
      return true
    }
    setUpdating(true)
    await PerformanceMonitor.startTrace(downloading)
    await within(longestDownload, scriptUpdates.download())
    await record(downloading)
    await save()
    await scriptUpdates.reload()
    return false
  } catch (error) {
    if (!(error instanceof TimeoutError)) report(error)
    setUpdating(false)
    return true
  }
}
