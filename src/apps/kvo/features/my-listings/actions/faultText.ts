import type { Refusal } from '@core/payments/faults'
import type { TextId } from '../../../base/texts/Texts'
import { PaymentFault } from '../../../stores/credits/faults'

const texts: Partial<Record<string | number, TextId>> = {
  [PaymentFault.OutcomeUnknown]: 'listings.outcome_unknown',
  [PaymentFault.Offline]: 'listings.offline'
}

/** What the agent is told when no service has said why listings were not taken down. */
export const faultText = (code: Refusal['code'] = ''): TextId | undefined => texts[code]
