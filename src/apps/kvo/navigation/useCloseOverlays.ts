import { useAlertDialog } from '../contexts/useAlertDialog'
import { useFeedback } from '../contexts/useFeedback'
import { useFullScreenLoading } from '../contexts/useFullScreenLoading'
import { useGlobalAlertVimble } from '../contexts/useGlobalAlertVimble'
import { useMenu } from '../contexts/useMenu'
import { useTooltip } from '../contexts/useTooltip'

/** Gives the function that closes whatever waits above the screens. Passing messages go by themselves. */
export function useCloseOverlays() {
  const waiting = [useAlertDialog(), useMenu(), useFeedback(), useTooltip(), useGlobalAlertVimble()]
  const { dismiss } = useFullScreenLoading()
  return () => {
    for (const overlay of waiting) overlay.close()
    dismiss()
  }
}
