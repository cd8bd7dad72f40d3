import type { Refusal } from '@core/payments/faults'
import { COUNTRY, Countries } from '../../base/constants/build'
import { ListingStatusCodes } from '../../base/constants/listings'
import type { FormatMessage } from '../../base/contexts/useLocalize'
import type { TextId } from '../../base/texts/Texts'
import { PAYMENT_ERROR_TEXTS, PaymentErrorCode } from '../credits/faults'
import { getRepostCharge } from './charges'

interface Listing {
  statusCode?: string
  charges?: Record<string, number> | null
}

const texts: Partial<Record<string, TextId>> = {
  10002: 'ad_product.repost_error_no_credits',
  10005: 'ad_product.repost_error_limit_reached',
  10006: 'ad_product.repost_error_reposted_recently',
  10008: 'ad_product.repost_error_not_allowed',
  10012: 'listing.missing_required_feld',
  4005: 'ad_product.repost_error_credits_missmatch'
}

/** Messages for Thai agents who pay for the repost. */
const paidTexts: Partial<Record<string, TextId>> = {
  10006: 'ad_product.paid_repost_error_reposted_recently',
  10008: 'ad_product.paid_repost_error_not_allowed',
  4005: 'ad_product.paid_repost_error_credits_missmatch'
}

function textOf(code: string, listing: Listing): TextId | undefined {
  if (COUNTRY === Countries.Th) {
    const isActivated = listing.statusCode !== ListingStatusCodes.Active
    if (code === String(PaymentErrorCode.PriceChanged) && isActivated)
      return 'ad_product.activate_error_credits_missmatch'
    if (getRepostCharge(listing) > 0 && paidTexts[code]) return paidTexts[code]
  }
  return texts[code]
}

/** Returns why a listing wasn't reposted or activated, or that the outcome is unknown. */
export function getRepostErrorCodesToDescription(
  code: Refusal['code'],
  formatMessage: FormatMessage,
  listing: Listing
): string {
  const id = PAYMENT_ERROR_TEXTS[code ?? ''] ?? textOf(String(code), listing) ?? 'generic.error.msg'
  return formatMessage({ id })
}
