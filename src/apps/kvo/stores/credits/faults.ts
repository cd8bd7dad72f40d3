import { type Refusal, PaymentErrorCode as SharedFault } from '@core/payments/faults'
import type { TextId } from '../../base/texts/Texts'

/** Reasons why a payment wasn't made, or why its outcome is unknown. The services can also return other codes. */
export const PaymentErrorCode = {
  ...SharedFault,
  /** Nothing was sent, because an earlier order has gone through, although it had seemed to fail. */
  DoneEarlier: 'DONE_EARLIER',
  /**
   * Nothing was sent. An earlier attempt seemed to have failed, but the balance has changed since, so the agent may
   * already have paid. If the agent presses the button again, the payment is sent.
   */
  CreditsChanged: 'CREDITS_CHANGED',
  PriceChanged: 4005,
  NoCredits: 10002
} as const

/** Messages for the errors that the app itself detects. */
export const PAYMENT_ERROR_TEXTS: Partial<Record<string | number, TextId>> = {
  [PaymentErrorCode.OutcomeUnknown]: 'payment.outcome_unknown',
  [PaymentErrorCode.DoneEarlier]: 'payment.done_earlier',
  [PaymentErrorCode.CreditsChanged]: 'payment.credits_changed',
  [PaymentErrorCode.Offline]: 'payment.offline',
  [PaymentErrorCode.PriceUnknown]: 'payment.price_unknown'
}

/** Messages for service errors that the agent can do something about. */
export const REJECTION_TEXTS: Partial<Record<string | number, TextId>> = {
  [PaymentErrorCode.PriceChanged]: 'payment.price_changed',
  [PaymentErrorCode.NoCredits]: 'ad_product.repost_error_no_credits'
}

const renewalErrorTexts: Partial<Record<string | number, TextId>> = {
  [PaymentErrorCode.OutcomeUnknown]: 'ad_product.renewal_unknown',
  [PaymentErrorCode.Offline]: 'ad_product.renewal_offline'
}

/** Returns the message for a failure to turn weekly renewal on or off. Unlike a payment, this change is free. */
export const renewalErrorText = (code: Refusal['code'] = ''): TextId =>
  renewalErrorTexts[code] ?? 'listing.product.auto.failure'

/** Returns the general message for a payment error. Undefined if there is none for this code. */
export const paymentErrorText = (code: Refusal['code'] = ''): TextId | undefined =>
  PAYMENT_ERROR_TEXTS[code] ?? REJECTION_TEXTS[code]
