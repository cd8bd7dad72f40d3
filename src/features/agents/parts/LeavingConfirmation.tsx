import { usePreventLeave } from '@core/navigation/usePreventLeave'
import { checkIsSignedInAtom } from '@core/results/rootContainer'
import { confirmBeforeUnload } from '@platform/navigation/confirmBeforeUnload'
import { useSetAtom } from 'jotai'
import { useEffect, useState } from 'react'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { ConfirmationModal } from './ConfirmationModal'

interface LeavingConfirmationProps {
  isNeeded: boolean
  /** Defaults to a text about unsaved changes. */
  title?: string
  description?: string
}

/** Asks for confirmation before the agent leaves a form with unsaved changes, but not after a sign-out. */
export function LeavingConfirmation({ isNeeded, title, description }: LeavingConfirmationProps) {
  const t = useAgentsTranslation()
  const [leave, setLeave] = useState<() => void>()
  const isSignedIn = useSetAtom(checkIsSignedInAtom)
  usePreventLeave(isNeeded, isSignedIn, go => setLeave(() => go))
  useEffect(() => (isNeeded ? confirmBeforeUnload(isSignedIn) : undefined), [isNeeded, isSignedIn])
  return (
    <ConfirmationModal
      isVisible={leave !== undefined}
      title={title ?? t('leave_unsaved_title')}
      description={description ?? t('leave_unsaved_description')}
      confirmButtonText={t('leave_unsaved_confirm')}
      cancelButtonText={t('leave_unsaved_cancel')}
      onClose={() => setLeave(undefined)}
      onConfirm={() => {
        setLeave(undefined)
        leave?.()
      }}
    />
  )
}
