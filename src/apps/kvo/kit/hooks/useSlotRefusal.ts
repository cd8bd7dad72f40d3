import { SnackbarDuration } from '../../base/constants/common'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../base/dates/formats'
import { PAYMENT_FAULT_TEXTS, PaymentFault, type Refusal } from '../../stores/credits/faults'

/** Tells why the slot of a featured agent was not booked. A slot that is not open yet gives its day as the reason. */
export function useSlotRefusal() {
  const { formatMessage, locale } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const say = (message: string, duration?: number) =>
    snackbar.show({ message, duration, actionText: formatMessage({ id: 'common.ok' }) })

  return (reason: string | undefined, code: Refusal['code']) => {
    const fault = PAYMENT_FAULT_TEXTS[code ?? '']
    if (fault) return say(formatMessage({ id: fault }), SnackbarDuration.DurationToRead)
    if (code === PaymentFault.NoCredits) return say(formatMessage({ id: 'insufficient_prime_credits' }))
    const date =
      reason && /^\d{4}-\d\d-\d\d/.test(reason) && formatISODateForCurrentLocale(reason, 'DD MMM YYYY', locale)
    if (date)
      return say(formatMessage({ id: 'listing-rank-modal.opens_on' }, { date }), SnackbarDuration.DurationToRead)
    say(formatMessage({ id: 'common.unexpected_error' }))
  }
}
