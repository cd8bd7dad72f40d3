import { networkState } from '@platform/networkState'
import { PerformanceMonitor } from '@platform/performanceTraces'
import { scriptUpdates } from '@platform/scriptUpdates'
import { startMetrics } from '@platform/startMetrics'

const checking = 'script_update_check'
const downloading = 'script_update_download'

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
}

/** Starts the app again with newer scripts if there are any. If that fails, it goes on with those it has. */
export async function updateScripts({ setUpdating, save, report }: Flavour): Promise<void> {
  if (!scriptUpdates.isEnabled || !(await isOnline())) return
  try {
    await PerformanceMonitor.startTrace(checking)
    if (!(await scriptUpdates.check())) return await record(checking)
    setUpdating(true)
    await PerformanceMonitor.startTrace(downloading)
    await scriptUpdates.download()
    await record(downloading)
    await save()
    await scriptUpdates.reload()
  } catch (error) {
    report(error)
    setUpdating(false)
  }
}
