import type { Refusal } from '@core/payments/faults'
import { SnackbarDuration } from '../../base/constants/common'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../base/dates/formats'
import { PaymentErrorCode, paymentErrorText } from '../../stores/credits/faults'

/** Returns a function that shows why a featured agent slot couldn't be booked, or when booking opens. */
export function useSlotBookingError() {
  const { formatMessage, locale } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const showMessage = (message: string) =>
    snackbar.show({
      message,
      duration: SnackbarDuration.DurationToRead,
      actionText: formatMessage({ id: 'common.ok' })
    })

  return (reason: string | undefined, code: Refusal['code']) => {
    if (code === PaymentErrorCode.NoCredits) return showMessage(formatMessage({ id: 'insufficient_prime_credits' }))
    const errorText = paymentErrorText(code)
    if (errorText) return showMessage(formatMessage({ id: errorText }))
    const date =
      reason && /^\d{4}-\d\d-\d\d/.test(reason) && formatISODateForCurrentLocale(reason, 'DD MMM YYYY', locale)
    if (date) return showMessage(formatMessage({ id: 'listing-rank-modal.opens_on' }, { date }))
    showMessage(formatMessage({ id: 'common.unexpected_error' }))
  }
}
