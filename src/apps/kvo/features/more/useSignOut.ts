import { deleteRecordsOf } from '@platform/storage/deleteRecordsOf'
import { crashReports } from '@platform/vendors/crashReports'
import { useAlertDialog } from '../../base/contexts/useAlertDialog'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useStore } from '../../stores/StoreProvider'

/** Returns a function that signs the agent out after a confirmation. */
export function useSignOut() {
  const { auth, clearStore } = useStore()
  const { formatMessage } = useLocalize()
  const dialog = useAlertDialog()
  const signOut = () => {
    const agentId = auth.data?.user.agentId
    clearStore()
    // Delete unsaved texts only here: when a session expires, agents find their texts again after the next sign-in.
    if (agentId) deleteRecordsOf(String(agentId)).catch(error => crashReports.report(error))
  }
  return () =>
    dialog.show({
      title: formatMessage({ id: 'more.sign_out_question' }),
      description: formatMessage({ id: 'more.sign_out_description' }),
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        { text: formatMessage({ id: 'more.sign_out' }), onPress: signOut }
      ],
      configs: { buttons: { isNotUppercase: true } }
    })
}
