import type { Refusal } from '@core/payments/faults'
import { SnackbarDuration } from '../../../base/constants/common'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { paymentErrorText } from '../../../stores/credits/faults'

/** Shows snackbars about a campaign. */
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
