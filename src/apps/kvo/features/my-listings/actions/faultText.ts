import type { Refusal } from '@core/payments/faults'
import type { TextId } from '../../../base/texts/Texts'
import { PaymentFault } from '../../../stores/credits/faults'

const texts: Partial<Record<string | number, TextId>> = {
  [PaymentFault.OutcomeUnknown]: 'listings.outcome_unknown',
  [PaymentFault.Offline]: 'listings.offline'
}

/** Returns the message for listings that couldn't be removed, if the service gave no reason. */
export const faultText = (code: Refusal['code'] = ''): TextId | undefined => texts[code]
