import { COUNTRY } from '../../../base/constants/build'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { runRequest } from '../../../base/network/runRequest'
import type { TextId } from '../../../base/texts/Texts'
import { useStore } from '../../../stores/StoreProvider'
import { updateAgentIsListingV3FlowOpted } from './updateAgentIsListingV3FlowOpted'

/**
 * Returns a function that chooses the newest listing editor for future listings. The open listing stays in this editor.
 */
export function useChooseNewerEditor() {
  const { auth, profile } = useStore()
  const { formatMessage, locale } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const { agentId, userId = agentId } = auth.data?.user ?? {}

  return () => {
    if (!userId) return
    const showMessage = (id: TextId) => snackbar.show({ message: formatMessage({ id }) })
    void runRequest({
      showsLoader: true,
      send: () => updateAgentIsListingV3FlowOpted(userId, true, locale, COUNTRY),
      log: 'Error while choosing the newer editor',
      onSuccess: () => {
        void profile.fetchProfile({ agentId })
        showMessage('lcv3.version_toggle.done')
      },
      onFailure: () => showMessage('common.unexpected_error')
    })
  }
}
