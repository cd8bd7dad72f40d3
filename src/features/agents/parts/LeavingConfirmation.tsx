import { usePreventRemove } from '@react-navigation/native'
import { useState } from 'react'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { ConfirmationModal } from './ConfirmationModal'

type LeavingAction = Parameters<Parameters<typeof usePreventRemove>[1]>[0]['data']['action']

/** Asks before the agent leaves a form in which something would be lost. */
export function LeavingConfirmation({ isNeeded }: { isNeeded: boolean }) {
  const t = useAgentsTranslation()
  const navigation = useAgentsNavigation()
  const [action, setAction] = useState<LeavingAction>()
  usePreventRemove(isNeeded, ({ data }) => setAction(data.action))
  return (
    <ConfirmationModal
      isVisible={action !== undefined}
      title={t('leave_unsaved_title')}
      description={t('leave_unsaved_description')}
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
