import { COUNTRY } from '../../../base/constants/build'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { logFailure } from '../../../base/logging/logFailure'
import { useStore } from '../../../stores/StoreProvider'
import { updateAgentIsListingV3FlowOpted } from './updateAgentIsListingV3FlowOpted'

/** Chooses the newer editor for the listings to come. This one is finished here. */
export function useNewerEditor() {
  const { editListing: editor, auth, profile } = useStore()
  const { formatMessage, locale } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const { agentId } = auth.data?.user ?? {}

  return async () => {
    if (!agentId) return
    const { opening } = editor
    const request = updateAgentIsListingV3FlowOpted(agentId, true, locale, COUNTRY)
    const isStored = await editor.cover(request).then(
      () => true,
      error => {
        logFailure('Error while choosing the newer editor', error)
        return false
      }
    )
    if (isStored) void profile.fetchProfile({ agentId })
    if (opening.isOver) return
    snackbar.show({ message: formatMessage({ id: isStored ? 'lcv3.version_toggle.done' : 'common.unexpected_error' }) })
  }
}
