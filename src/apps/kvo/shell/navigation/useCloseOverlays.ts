import { useAlertDialog } from '../../base/contexts/useAlertDialog'
import { useFeedback } from '../../base/contexts/useFeedback'
import { useFullScreenLoading } from '../../base/contexts/useFullScreenLoading'
import { useGlobalAlertVimble } from '../../base/contexts/useGlobalAlertVimble'
import { useTooltip } from '../../base/contexts/useTooltip'
import { useMenu } from '../../kit/menu/useMenu'

/** Gives the function that closes whatever waits above the screens. Passing messages go by themselves. */
export function useCloseOverlays() {
  const waiting = [useAlertDialog(), useMenu(), useFeedback(), useTooltip(), useGlobalAlertVimble()]
  const { dismiss } = useFullScreenLoading()
  return () => {
    for (const overlay of waiting) overlay.close()
    dismiss()
  }
}
