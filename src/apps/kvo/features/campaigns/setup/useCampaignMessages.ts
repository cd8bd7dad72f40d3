import type { Refusal } from '@core/payments/faults'
import { SnackbarDuration } from '../../../base/constants/common'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { paymentErrorText } from '../../../stores/credits/faults'

/** Returns functions that show a message, or the reason for a rejected change, in a snackbar. */
export function useCampaignMessages() {
  const snackbar = useGlobalSnackbar()
  const { formatMessage } = useLocalize()
  return {
    showMessage: (message: string, duration = SnackbarDuration.DurationLong) => snackbar.show({ message, duration }),
    showRejection: ({ code }: Refusal, otherwise: TextId) =>
      snackbar.show({
        message: formatMessage({ id: paymentErrorText(code) ?? otherwise }),
        duration: SnackbarDuration.DurationToRead
      })
  }
}
