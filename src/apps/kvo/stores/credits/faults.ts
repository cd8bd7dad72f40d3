import { type Refusal, PaymentErrorCode as SharedFault } from '@core/payments/faults'
import type { TextId } from '../../base/texts/Texts'

/** Why a payment wasn't made, or has an unknown outcome. Other codes come from the services. */
export const PaymentErrorCode = {
  ...SharedFault,
  /** Nothing was sent: another order, whose response was lost, has turned out to be done. */
  DoneEarlier: 'DONE_EARLIER',
  /** Nothing was sent: an earlier order isn't there, but may have been paid for. The next press pays. */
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

/** Messages for rejections by a service that the agent can do something about. */
export const REJECTION_TEXTS: Partial<Record<string | number, TextId>> = {
  [PaymentErrorCode.PriceChanged]: 'payment.price_changed',
  [PaymentErrorCode.NoCredits]: 'ad_product.repost_error_no_credits'
}

const renewalErrorTexts: Partial<Record<string | number, TextId>> = {
  [PaymentErrorCode.OutcomeUnknown]: 'ad_product.renewal_unknown',
  [PaymentErrorCode.Offline]: 'ad_product.renewal_offline'
}

/** Returns why weekly renewal couldn't be switched on or off. The switch itself costs nothing. */
export const renewalErrorText = (code: Refusal['code'] = ''): TextId =>
  renewalErrorTexts[code] ?? 'listing.product.auto.failure'

/** Returns the general message for an error of the app, or a rejection by a service. */
export const paymentErrorText = (code: Refusal['code'] = ''): TextId | undefined =>
  PAYMENT_ERROR_TEXTS[code] ?? REJECTION_TEXTS[code]
