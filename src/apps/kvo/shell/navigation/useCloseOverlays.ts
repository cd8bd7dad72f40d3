import { useAlertDialog } from '../../base/contexts/useAlertDialog'
import { useFeedback } from '../../base/contexts/useFeedback'
import { useFullScreenLoading } from '../../base/contexts/useFullScreenLoading'
import { useGlobalAlertVimble } from '../../base/contexts/useGlobalAlertVimble'
import { useTooltip } from '../../base/contexts/useTooltip'
import { useMenu } from '../../kit/menu/useMenu'

/** Returns a function that closes dialogs, menus, tooltips and all other overlays that don't close by themselves. */
export function useCloseOverlays() {
  const waiting = [useAlertDialog(), useMenu(), useFeedback(), useTooltip(), useGlobalAlertVimble()]
  const { dismiss } = useFullScreenLoading()
  return () => {
    for (const overlay of waiting) overlay.close()
    dismiss()
  }
}
