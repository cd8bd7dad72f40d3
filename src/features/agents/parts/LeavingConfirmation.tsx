import { usePreventRemove } from '@react-navigation/native'
import { useState } from 'react'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { ConfirmationModal } from './ConfirmationModal'

type LeavingAction = Parameters<Parameters<typeof usePreventRemove>[1]>[0]['data']['action']

interface LeavingConfirmationProps {
  isNeeded: boolean
  /** In place of the words for a form. */
  title?: string
  description?: string
}

/** Asks before the agent leaves a form in which something would be lost. */
export function LeavingConfirmation({ isNeeded, title, description }: LeavingConfirmationProps) {
  const t = useAgentsTranslation()
  const navigation = useAgentsNavigation()
  const [action, setAction] = useState<LeavingAction>()
  usePreventRemove(isNeeded, ({ data }) => setAction(data.action))
  return (
    <ConfirmationModal
      isVisible={action !== undefined}
      title={title ?? t('leave_unsaved_title')}
      description={description ?? t('leave_unsaved_description')}
      confirmButtonText={t('leave_unsaved_confirm')}
      cancelButtonText={t('leave_unsaved_cancel')}
      onClose={() => setAction(undefined)}
      onConfirm={() => {
        setAction(undefined)
        if (action) navigation.dispatch(action)
      }}
    />
  )
}
