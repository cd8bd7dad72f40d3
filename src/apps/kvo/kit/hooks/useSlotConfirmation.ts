import { useAlertDialog } from '../../base/contexts/useAlertDialog'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { TextId } from '../../base/texts/Texts'
import { boldPassages } from '../text/passages'
import { Platform } from '../theme'

/** Asks for confirmation before a featured agent slot is paid for. Text in <b> is bold. */
export function useSlotConfirmation() {
  const dialog = useAlertDialog()
  const { formatMessage } = useLocalize()
  return (title: TextId, description: string, onConfirm: () => void) =>
    dialog.show({
      title: formatMessage({ id: title }),
      description,
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        { text: formatMessage({ id: 'common.confirm' }), onPress: onConfirm }
      ],
      configs: {
        description: boldPassages({ fontFamily: Platform.button.fontFamily }),
        buttons: { isNotUppercase: true }
      }
    })
}
