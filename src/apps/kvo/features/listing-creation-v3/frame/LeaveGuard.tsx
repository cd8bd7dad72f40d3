import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect, useState } from 'react'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStay } from '../../../kit/hooks/useStay'
import { isInDoubt } from '../requests/saving'
import type { Lcv3Store } from '../store/Lcv3Store'
import { useLcv3Selector, useLcv3Store } from '../store/useLcv3Store'
import { hasEnded } from '../store/visitEnd'
import { ExitModal } from './ExitModal'
import { SaveExitModal } from './SaveExitModal'

interface LeaveGuardProps {
  /** A link asks for another listing: ends this visit, and begins that one. */
  onSwitch?: () => void
  /** The agent stays with this listing instead. */
  onStay: () => void
}

/** Whether something is lost with the visit: what is not saved, or is still uploading. */
const wouldLose = ({ listing, gallery }: Lcv3Store) =>
  listing.changes > listing.savedChanges || Object.values(gallery.uploading).some(files => files > 0)

/** Asks an agent who would lose something, whichever way they leave. */
export function LeaveGuard({ onSwitch, onStay }: LeaveGuardProps) {
  const store = useLcv3Store()
  const { formatMessage } = useLocalize()
  const isHeld = useLcv3Selector(wouldLose)
  const isBusy = useLcv3Selector(({ app }) => app.loadingMessageId !== '')
  const hasDraft = useLcv3Selector(({ listing }) => listing.data.id !== null)
  const [exit, setExit] = useState<{ leave: () => void }>()

  useStay(isHeld, leave => {
    if (hasEnded(store)) leave()
    // What runs now decides what there is to lose.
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
