import { referenceData } from '../../../base/codes/referenceData'
import { DateFormatter } from '../../../base/formats/DateFormatter'
import { get, NO_VALUE } from '../../../base/listing-labels/get'
import {
  expiredDateFormat,
  getActionDateLabel,
  getListedOnByListingStatus
} from '../../../base/listing-labels/listingLabels'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import type { Listing } from '../../../stores/listings/Listing'
import { isPremiumTier } from '../actions/actionTable'
import { ListingSection } from './ListingSection'
import { statusPropsOf } from './statusPropsOf'
import { TwoColumnList } from './TwoColumnList'

const { statusCodes, productCodes } = referenceData

const titles: Partial<Record<number, TextId>> = {
  [statusCodes.online]: 'status_online',
  [statusCodes.offline]: 'status_offline',
  [statusCodes.expired]: 'status_expired',
  [statusCodes.deleted]: 'status_deleted'
}

/** Shows the status, tier and remaining days of a listing. */
export function ListingStatusSection({ listing }: { listing: Listing }) {
  const { status, statusDate, expiryDate, productExpiryDate, isAutoUpgrade, isDegraded } = listing
  const statusProps = statusPropsOf(listing)
  const dateLabel = getActionDateLabel(listing)
  const hasPaidTier = listing.listingProduct?.code !== productCodes.standard
  return (
    <ListingSection
      title={translate(titles[status?.code ?? 0] ?? 'listing_overview')}
      premiumIndicator={statusProps.isOnline && isPremiumTier(listing)}
    >
      <TwoColumnList
        {...statusProps}
        data={[
          { label: translate('filter_tier'), value: get(listing, 'listingProduct.description') },
          isDegraded && {
            label: translate('degraded_place'),
            value: translate('degraded'),
            tooltip: translate('degraded_tooltip'),
            error: true
          },
          statusProps.isOnline &&
            hasPaidTier && {
              label: translate('tier_ends'),
              value: expiredDateFormat(productExpiryDate),
              tooltip: translate(isAutoUpgrade ? 'tier_renews_tooltip' : 'tier_ends_tooltip'),
              valueIconName: 'rotate'
            },
          dateLabel !== undefined && {
            label: dateLabel,
            value: DateFormatter.formatDate(statusDate) || NO_VALUE,
            tooltip: getListedOnByListingStatus(status)
          },
          dateLabel !== undefined && { label: translate('listing_expired'), value: expiredDateFormat(expiryDate) }
        ]}
      />
    </ListingSection>
  )
}
