import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect, useState } from 'react'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { usePreventLeave } from '../../../kit/hooks/usePreventLeave'
import { isInDoubt } from '../requests/saving'
import type { Lcv3Store } from '../store/Lcv3Store'
import { useLcv3Selector, useLcv3Store } from '../store/useLcv3Store'
import { hasEnded } from '../store/visitEnd'
import { ExitModal } from './ExitModal'
import { SaveExitModal } from './SaveExitModal'

interface LeaveGuardProps {
  /** Switches to another listing that a link has opened. Undefined if there is none. */
  onSwitch?: () => void
  /** Called when the agent stays with this listing instead. */
  onStay: () => void
}

/** Whether leaving would lose unsaved changes or running uploads. */
const wouldLose = ({ listing, gallery }: Lcv3Store) =>
  listing.changes > listing.savedChanges || Object.values(gallery.uploading).some(files => files > 0)

/** Asks for confirmation when leaving would lose something, whichever way the agent leaves. */
export function LeaveGuard({ onSwitch, onStay }: LeaveGuardProps) {
  const store = useLcv3Store()
  const { formatMessage } = useLocalize()
  const isHeld = useLcv3Selector(wouldLose)
  const isBusy = useLcv3Selector(({ app }) => app.loadingMessageId !== '')
  const hasDraft = useLcv3Selector(({ listing }) => listing.data.id !== null)
  const [exit, setExit] = useState<{ leave: () => void }>()

  usePreventLeave(isHeld, leave => {
    if (hasEnded(store)) leave()
    // Don't ask while the flow is busy: a running save may leave nothing to lose.
    else if (!store.app.loadingMessageId) setExit({ leave })
    return () => setExit(undefined)
  })

  const change = useEffectEvent(() => onSwitch?.())
  const isFree = onSwitch !== undefined && !isHeld && !isBusy
  useEffect(() => {
    if (isFree) change()
  }, [isFree])

  const isAsking = exit !== undefined || (onSwitch !== undefined && isHeld && !isBusy)
  const dialog = {
    formatMessage,
    onConfirm: () => (exit ? exit.leave() : onSwitch?.()),
    onCancel: () => (exit ? setExit(undefined) : onStay())
  }
  return (
    <>
      <ExitModal {...dialog} isVisible={isAsking && !hasDraft} isInDoubt={isInDoubt(store)} />
      <SaveExitModal {...dialog} isVisible={isAsking && hasDraft} />
    </>
  )
}
