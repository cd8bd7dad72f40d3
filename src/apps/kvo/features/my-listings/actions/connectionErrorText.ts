import type { Refusal } from '@core/payments/faults'
import type { TextId } from '../../../base/texts/Texts'
import { PaymentErrorCode } from '../../../stores/credits/faults'

const texts: Partial<Record<string | number, TextId>> = {
  [PaymentErrorCode.OutcomeUnknown]: 'listings.outcome_unknown',
  [PaymentErrorCode.Offline]: 'listings.offline'
}

/** Returns the error message for a change that failed because of the connection. Undefined for any other error. */
export const connectionErrorText = (code: Refusal['code'] = ''): TextId | undefined => texts[code]
