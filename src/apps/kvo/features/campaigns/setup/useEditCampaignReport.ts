import { useAlertDialog } from '../../../base/contexts/useAlertDialog'
import { useLocalize } from '../../../base/contexts/useLocalize'

/** Returns a function that asks for confirmation before a running campaign is changed. */
export function useEditCampaignReport() {
  const dialog = useAlertDialog()
  const { formatMessage } = useLocalize()
  return {
    confirmEdit: (onSave: () => void, onCancel?: () => void) =>
      dialog.show({
        title: formatMessage({ id: 'promote_listing.edit.campaign.alert.title' }),
        description: formatMessage({ id: 'promote_listing.edit.campaign.alert.description' }),
        subDescription: formatMessage({ id: 'promote_listing.edit.campaign.alert.subDescription' }),
        buttons: [
          { text: formatMessage({ id: 'common.cancel' }), onPress: onCancel },
          { text: formatMessage({ id: 'common.save' }), onPress: onSave }
        ]
      })
  }
}
