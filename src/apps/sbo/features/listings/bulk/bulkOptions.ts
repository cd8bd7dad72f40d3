import { referenceData } from '../../../base/codes/referenceData'
import { translate } from '../../../base/texts/translate'
import type { Permissions } from '../../../base/user/Viewer'
import type { Listing } from '../../../stores/listings/Listing'
import { bulkActionsOf, isForBulk, type ListingAction } from '../actions/actionTable'
import { ListingActionTexts } from './ListingActionTexts'

const { bulkOperationType, productCodes } = referenceData

export interface BulkOption {
  action: Exclude<ListingAction, 'cancelAutoUpgrade'>
  /** One of `referenceData.bulkOperationType`. */
  code: number
  title: string
  /** Duration of the featured tier, in days. */
  duration?: number
}

/**
 * Returns the durations for which listings can be featured. For quotes with a promotion, returns the regular duration.
 */
function durationsOf(listings: readonly Listing[]): number[] {
  const quotes = listings
    .filter(listing => isForBulk(listing, bulkOperationType.upgrade))
    .flatMap(({ upgrade }) => upgrade ?? [])
    .filter(({ productCode }) => productCode === productCodes.featured)
  const durations = quotes.flatMap(
    ({ productDuration, isPromo, promoBase }) => (isPromo && promoBase?.productDuration) || productDuration || []
  )
  return [...new Set(durations)].sort((one, other) => one - other)
}

/** Returns the bulk actions for listings with this status. */
export function bulkOptionsOf(
  listings: readonly Listing[],
  statusCode: number,
  permissions?: Permissions | null
): BulkOption[] {
  return bulkActionsOf(statusCode, permissions).flatMap(({ action, code }): BulkOption[] => {
    if (action === 'cancelAutoUpgrade') return []
    if (code !== bulkOperationType.upgrade) {
      return [{ action, code, title: ListingActionTexts.bulkOperation({ bulkActionCode: code }).title }]
    }
    return durationsOf(listings).map(duration => ({
      action,
      code,
      duration,
      title: translate('bulk_upgrade_option', { duration })
    }))
  })
}
