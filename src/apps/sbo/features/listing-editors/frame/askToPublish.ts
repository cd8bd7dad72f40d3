import { showAlert } from '../../../base/dialogs/showAlert'
import { translate } from '../../../base/texts/translate'

/** Asks for confirmation if the agent leaves after selecting a tier. */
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
