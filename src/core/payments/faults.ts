/** Why nothing was paid, or nobody knows. Other codes are the services' own. */
export const PaymentFault = {
  /** The answer was lost: credits may have been taken, or be taken in a moment. This is no failure, and must not be told as one. */
  OutcomeUnknown: 'OUTCOME_UNKNOWN',
  /** Nothing was sent. */
  Offline: 'OFFLINE',
  /** The price has not been read yet. */
  PriceUnknown: 'PRICE_UNKNOWN'
} as const

export interface Refusal {
  /** A `PaymentFault`, or the service's own code. */
  code?: number | string
  description?: string
}
