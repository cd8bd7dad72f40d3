import type { TextId } from '../../base/texts/Texts'

/** Why nothing was paid, or nobody knows. Other codes are the services' own. */
export const PaymentFault = {
  /** The answer was lost: credits may have been taken. This is no failure, and must not be told as one. */
  OutcomeUnknown: 'OUTCOME_UNKNOWN',
  /** Nothing was sent. */
  Offline: 'OFFLINE',
  /** The price has not been read yet. */
  PriceUnknown: 'PRICE_UNKNOWN',
  NoCredits: 10002
} as const

/** What the agent is told of the faults that the app itself finds. */
export const PAYMENT_FAULT_TEXTS: Partial<Record<string | number, TextId>> = {
  [PaymentFault.OutcomeUnknown]: 'payment.outcome_unknown',
  [PaymentFault.Offline]: 'payment.offline',
  [PaymentFault.PriceUnknown]: 'payment.price_unknown'
}

/** The same with the want of credits, where that needs no words of its own. */
export const paymentFaultText = (code: Refusal['code'] = ''): TextId | undefined =>
  code === PaymentFault.NoCredits ? 'ad_product.repost_error_no_credits' : PAYMENT_FAULT_TEXTS[code]

export interface Refusal {
  /** A `PaymentFault`, or the service's own code. */
  code?: number | string
  description?: string
}
