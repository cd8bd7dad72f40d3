/** Why nothing was paid, or why the outcome is unknown. All other codes come from the services. */
export const PaymentErrorCode = {
  /** The response was lost. Credits may have been charged or may still be charged, so never show this as a failure. */
  OutcomeUnknown: 'OUTCOME_UNKNOWN',
  /** The device was offline, so the payment wasn't sent. */
  Offline: 'OFFLINE',
  /** The price hasn't been loaded yet. */
  PriceUnknown: 'PRICE_UNKNOWN'
} as const

export interface Refusal {
  /** A `PaymentErrorCode`, or the service's own code. */
  code?: number | string
  description?: string
}
