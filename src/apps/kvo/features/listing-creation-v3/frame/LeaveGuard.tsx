import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect, useState } from 'react'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { usePreventLeave } from '../../../kit/hooks/usePreventLeave'
import { hasUploads } from '../gallery/uploads/hasUploads'
import { mayHaveDraft } from '../requests/saving'
import { isEditorClosed } from '../store/editorClosed'
import type { Lcv3Store } from '../store/Lcv3Store'
import { useLcv3Selector, useLcv3Store } from '../store/useLcv3Store'
import { ExitModal } from './ExitModal'
import { SaveExitModal } from './SaveExitModal'

interface LeaveGuardProps {
  /** Switches to another listing that a deep link has opened. Undefined if there is none. */
  onSwitch?: () => void
  /** Called when the agent decides to stay with the current listing. */
  onStay: () => void
}

/** Whether leaving would lose unsaved changes or running uploads. */
const hasUnsavedWork = ({ listing, gallery }: Lcv3Store) =>
  listing.changes > listing.savedChanges || hasUploads(gallery)

/** Asks for confirmation if leaving would lose unsaved changes or running uploads. */
export function LeaveGuard({ onSwitch, onStay }: LeaveGuardProps) {
  const store = useLcv3Store()
  const { formatMessage } = useLocalize()
  const wouldLoseWork = useLcv3Selector(hasUnsavedWork)
  const isBusy = useLcv3Selector(({ app }) => app.loadingMessageId !== '')
  const hasDraft = useLcv3Selector(({ listing }) => listing.data.id !== null)
  const [exit, setExit] = useState<{ leave: () => void }>()

  usePreventLeave(wouldLoseWork, leave => {
    if (isEditorClosed(store)) leave()
    // Don't ask while the flow is busy: once a running save has ended, there may be nothing to lose.
    else if (!store.app.loadingMessageId) setExit({ leave })
    return () => setExit(undefined)
  })

  const change = useEffectEvent(() => onSwitch?.())
  const canSwitch = onSwitch !== undefined && !wouldLoseWork && !isBusy
  useEffect(() => {
    if (canSwitch) change()
  }, [canSwitch])

  const isDialogOpen = exit !== undefined || (onSwitch !== undefined && wouldLoseWork && !isBusy)
  const dialog = {
    formatMessage,
    onConfirm: () => (exit ? exit.leave() : onSwitch?.()),
    onCancel: () => (exit ? setExit(undefined) : onStay())
  }
  return (
    <>
      <ExitModal {...dialog} isVisible={isDialogOpen && !hasDraft} mayHaveDraft={mayHaveDraft(store)} />
      <SaveExitModal {...dialog} isVisible={isDialogOpen && hasDraft} />
    </>
  )
}
