import type { Refusal } from '@core/payments/faults'
import type { TextId } from '../../../base/texts/Texts'
import { PaymentErrorCode } from '../../../stores/credits/faults'

const texts: Partial<Record<string | number, TextId>> = {
  [PaymentErrorCode.OutcomeUnknown]: 'listings.outcome_unknown',
  [PaymentErrorCode.Offline]: 'listings.offline'
}

/** Returns the message for a change without a response or without a connection. Undefined for any other error. */
export const connectionErrorText = (code: Refusal['code'] = ''): TextId | undefined => texts[code]
