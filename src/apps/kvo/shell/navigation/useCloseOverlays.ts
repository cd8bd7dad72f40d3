import { useAlertDialog } from '../../base/contexts/useAlertDialog'
import { useFeedback } from '../../base/contexts/useFeedback'
import { useFullScreenLoading } from '../../base/contexts/useFullScreenLoading'
import { useGlobalAlertVimble } from '../../base/contexts/useGlobalAlertVimble'
import { useTooltip } from '../../base/contexts/useTooltip'
import { useMenu } from '../../kit/menu/useMenu'

/** Returns a function that closes all overlays that wait for the agent. Snackbars and toasts hide by themselves. */
export function useCloseOverlays() {
  const waiting = [useAlertDialog(), useMenu(), useFeedback(), useTooltip(), useGlobalAlertVimble()]
  const { dismiss } = useFullScreenLoading()
  return () => {
    for (const overlay of waiting) overlay.close()
    dismiss()
  }
}
