import { showAlert } from '../../../base/dialogs/showAlert'
import { translate } from '../../../base/texts/translate'

/** Another type of property has other details. */
export const askToChangeType = () =>
  new Promise<boolean>(resolve =>
    showAlert(
      translate('confirm_change_property_type'),
      translate('change_property_type_message'),
      [
        { text: translate('yes_proceed'), onPress: () => resolve(true) },
        { text: translate('cancel_property_type_change'), style: 'cancel', onPress: () => resolve(false) }
      ],
      { cancelable: false }
    )
  )
