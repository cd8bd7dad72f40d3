import { showAlert } from '../../../base/dialogs/showAlert'
import { translate } from '../../../base/texts/translate'

/** Asks whether to publish the listing with the selected tier now, or to save and exit. */
export const askToPublish = ({ onStay, onLeave }: { onStay: () => void; onLeave: () => void }) =>
  showAlert(
    translate('publish_upgrade_selection'),
    translate('publish_upgrade_selection_message'),
    [
      { text: translate('continue_to_publish'), style: 'cancel', onPress: onStay },
      { text: translate('save_and_exit'), onPress: onLeave }
    ],
    { cancelable: false }
  )
