import { useNavigation } from '@react-navigation/native'
import type { ListingPerformance } from '@service/agent-insights/ListingPerformance'
import { Divider, Text } from '@vimble/packages/listing-overview'
import { Button } from '@vimble/packages/listing-overview/Button'
import { Modal } from '@vimble/packages/listing-overview/Modal'
import { Fragment, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { BottomSheet } from '../BottomSheet'
import { useListingOverviewContext } from '../ListingOverviewContext'
import { formatCount, formatListedDate, formatPrice, formatSize, formatTransaction } from '../report/formatFacts'
import { type FormatMessage, type TextKey, useLocalize } from '../texts/useLocalize'
import { useListingOverviewAnalytics } from '../useListingOverviewAnalytics'
import { InfoRow } from './InfoRow'

interface ListingDetailModalProps {
  isVisible: boolean
  /** The listing to show. Must stay set while the bottom sheet closes. */
  listing?: ListingPerformance
  onClose: () => void
}

type Section = [title: TextKey, rows: [label: TextKey, value: string | undefined][]]

const sectionsOf = (listing: ListingPerformance, format: FormatMessage): Section[] => [
  [
    'detail_modal.section.listing_details',
    [
      ['detail_modal.label.listing_id', listing.listingId],
      ['detail_modal.label.property_name', listing.propertyName],
      ['detail_modal.label.transaction', formatTransaction(listing.transactionType, format)],
      ['detail_modal.label.listed_date', formatListedDate(listing.listedDate)],
      ['detail_modal.label.price', formatPrice(listing, format)]
    ]
  ],
  [
    'detail_modal.section.performance',
    [
      ['detail_modal.label.impressions', formatCount(listing.impressions)],
      ['detail_modal.label.views', formatCount(listing.views)],
      ['detail_modal.label.leads', formatCount(listing.leads)]
    ]
  ],
  [
    'detail_modal.section.location',
    [
      ['detail_modal.label.region', listing.region],
      ['detail_modal.label.district', listing.district],
      ['detail_modal.label.area', listing.area]
    ]
  ],
  [
    'detail_modal.section.property_details',
    [
      ['detail_modal.label.type', listing.propertyType],
      ['detail_modal.label.bedrooms', listing.bedrooms?.toString()],
      ['detail_modal.label.property_size', formatSize(listing.propertySize, format)],
      ['detail_modal.label.land_size', formatSize(listing.landSize, format)]
    ]
  ]
]

/** Shows a listing's details and performance, with a button that opens its insights. */
export function ListingDetailModal({ isVisible, listing, onClose }: ListingDetailModalProps) {
  const { formatMessage } = useLocalize()
  const { onViewInsights, viewInsightsRoute } = useListingOverviewContext()
  const { navigate } = useNavigation<{ navigate: (route: string, params: object) => void }>()
  const { trackViewListingDetail, trackClickViewPerformanceInsights } = useListingOverviewAnalytics()
  const opensInsights = useRef(false)
  const listingId = isVisible ? listing?.listingId : undefined

  useEffect(() => {
    if (listingId) trackViewListingDetail({ listingId })
  }, [listingId, trackViewListingDetail])

  if (!listing) return null

  /** Opens the listing's insights. Call this once the bottom sheet has closed, because the sheet would cover them. */
  function openInsights({ listingId }: ListingPerformance) {
    if (!opensInsights.current) return
    opensInsights.current = false
    if (onViewInsights) onViewInsights({ listingId })
    else if (viewInsightsRoute) navigate(viewInsightsRoute.name, viewInsightsRoute.getParams({ listingId }))
  }

  return (
    <BottomSheet
      isVisible={isVisible}
      title={listing.propertyName || listing.listingId}
      testID="performance-listing-detail"
      onDismiss={onClose}
      onHidden={() => openInsights(listing)}
    >
      <Modal.Body style={styles.body}>
        {sectionsOf(listing, formatMessage).map(([title, rows], index) => (
          <Fragment key={title}>
            {index > 0 && <Divider />}
            <View style={styles.section}>
              <Text typography="label/m" role="heading">
                {formatMessage({ id: title })}
              </Text>
              {rows.map(([label, value]) => (
                <InfoRow key={label} label={formatMessage({ id: label })} value={value || '–'} />
              ))}
            </View>
          </Fragment>
        ))}
        <Button
          type="primary"
          testID="performance-view-insights"
          onPress={() => {
            if (opensInsights.current) return
            opensInsights.current = true
            trackClickViewPerformanceInsights(listing)
            onClose()
          }}
        >
          <Button.Text>{formatMessage({ id: 'detail_modal.button.view_insights' })}</Button.Text>
        </Button>
      </Modal.Body>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({ body: { gap: 16 }, section: { gap: 8 } })
