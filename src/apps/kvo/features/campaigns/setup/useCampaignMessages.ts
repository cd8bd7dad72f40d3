import { SnackbarDuration } from '../../../base/constants/common'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { PAYMENT_FAULT_TEXTS, PaymentFault, type Refusal } from '../../../stores/credits/faults'

const timeToRead = 8000

/** Tells the agent what has become of a campaign. */
export function useCampaignMessages() {
  const snackbar = useGlobalSnackbar()
  const { formatMessage } = useLocalize()
  return {
    say: (message: string) => snackbar.show({ message, duration: SnackbarDuration.DurationLong }),
    sayRefusal: ({ code = '' }: Refusal, otherwise: TextId) => {
      const id = code === PaymentFault.NoCredits ? 'ad_product.repost_error_no_credits' : PAYMENT_FAULT_TEXTS[code]
      snackbar.show({ message: formatMessage({ id: id ?? otherwise }), duration: timeToRead })
    }
  }
}
