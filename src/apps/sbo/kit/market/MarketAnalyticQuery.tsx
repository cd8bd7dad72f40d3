import { useQuery } from '@apollo/client/react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { referenceData } from '../../base/codes/referenceData'
import { DateFormatter } from '../../base/formats/DateFormatter'
import { localize } from '../../base/formats/localize'
import { NO_VALUE } from '../../base/listing-labels/get'
import { translate } from '../../base/texts/translate'
import { useFeatureToggle } from '../../stores/flags/useFeatureToggle'
import { useUpgradePublish } from '../../stores/listing-editor/useUpgradePublish'
import type { Listing } from '../../stores/listings/Listing'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'
import { MARKET_ANALYTIC_QUERY, type MarketResponse } from './MARKET_ANALYTIC_QUERY'
import { maSrpPageRange } from './maSrpPageRange'

const { productCodes, statusCodes } = referenceData
/** Listings on each page of search results. */
const PAGE_SIZE = 20

interface MarketAnalyticProps {
  /** The listing if the `newListingCreation` flag is on. Otherwise, the listing comes from `useUpgradePublish`. */
  listing?: Listing
  productCode: number
  /** Whether this is the listing's current tier. */
  activeTier?: boolean | null
  /** Shows the source of the figures instead of the figures. */
  showDisclaimer?: boolean
  style?: StyleProp<ViewStyle>
  disclaimerStyle?: StyleProp<ViewStyle>
}

function positionOf(position: MarketResponse['listingPosition']): string {
  if (!position) return translate('ma_listing_position_not_listed')
  if (!position.inSearchRange) return translate('ma_listing_position_not_in_search_range')
  const page = Math.ceil((position.position ?? 0) / PAGE_SIZE)
  return translate('ma_listing_position_in_search_range', { page })
}

const Row = ({ title, value }: { title: string; value: string }) => (
  <View style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
)

interface DisclaimerProps {
  summary: MarketResponse['maSummary']
  location?: string | null
  style?: StyleProp<ViewStyle>
}

function MarketAnalyticDisclaimer({ summary, location, style }: DisclaimerProps) {
  const { startDate, endDate, featuredMultiplier, premiumMultiplier } = summary ?? {}
  const { formattedDDMMMYYYY, dateWith12HourTimeFormat } = DateFormatter
  const place = location || NO_VALUE
  const now = new Date()
  const date = `${formattedDDMMMYYYY(startDate)} - ${formattedDDMMMYYYY(endDate)}`
  const timeDate = `${dateWith12HourTimeFormat(now, true)} ${formattedDDMMMYYYY(now)}`
  return (
    <View style={[styles.block, style]}>
      {startDate && endDate && featuredMultiplier && premiumMultiplier ? (
        <Text style={styles.disclaimer}>
          <Text style={styles.disclaimerTitle}>{translate('ma_summary_title')}</Text>
          {translate('ma_summary_disclaimer', { date, location: place })}
        </Text>
      ) : null}
      <Text style={styles.disclaimer}>
        <Text style={styles.disclaimerTitle}>{translate('ma_srp_disclaimer_title')}</Text>
        {translate('ma_srp_disclaimer_value', { timeDate, location: place })}
      </Text>
    </View>
  )
}

/**
 * Shows the benefits of a tier: more impressions, and an earlier page in the district's search results. For the current
 * tier, shows the listing's position there instead.
 */
export function MarketAnalyticQuery({
  listing: listingProp,
  productCode,
  activeTier,
  showDisclaimer,
  style,
  disclaimerStyle
}: MarketAnalyticProps) {
  const { newListingCreation, displayAverageImpression } = useFeatureToggle().featureFlag ?? {}
  const { listing: contextListing } = useUpgradePublish()
  const listing = newListingCreation ? listingProp : contextListing
  const { level1, level2 } = listing?.location ?? {}
  const locationLevel2Id = newListingCreation ? level2?.nanoId : level2?.id
  const hasImpressions = displayAverageImpression === true && Boolean(locationLevel2Id)

  const { data, loading, error } = useQuery(
    hasImpressions ? MARKET_ANALYTIC_QUERY.withImpressions : MARKET_ANALYTIC_QUERY.searchPages,
    {
      variables: {
        listingId: listing?.id ?? '',
        locationLevel1Text: localize(level1?.text),
        locationLevel2Text: localize(level2?.text),
        channelCode: listing?.channel?.code ?? 0,
        propertyCategoryTypeCode: listing?.propertyCategoryType?.code ?? 0,
        ...(hasImpressions && { locationLevel2Id })
      },
      fetchPolicy: 'no-cache',
      skip: !listing?.id
    }
  )
  if (loading) return null
  if (showDisclaimer) {
    const location = localize(level2?.text)
    return <MarketAnalyticDisclaimer summary={data?.maSummary} location={location} style={disclaimerStyle} />
  }

  const status = listing?.status?.code
  if (activeTier && (status === statusCodes.online || status === statusCodes.offline)) {
    // After a failure, the listing's position in the search results is unknown, so show nothing.
    if (error || !data) return null
    return <Text style={[styles.title, styles.position]}>{positionOf(data.listingPosition)}</Text>
  }

  const isPremium = productCode === productCodes.premium || productCode === productCodes.premiumPlus
  const multiplier = isPremium ? data?.maSummary?.premiumMultiplier : data?.maSummary?.featuredMultiplier
  const page = maSrpPageRange(data?.maSRP?.pageRange, productCode)
  return (
    <View style={[styles.block, style]}>
      {multiplier && productCode !== productCodes.standard ? (
        <Row title={translate('ma_summary_title')} value={translate('ma_summary_value', { multiplier })} />
      ) : null}
      {activeTier ? null : <Row title={translate('ma_srp_title')} value={translate('ma_srp_value', { page })} />}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  title: { ...Fonts.weight300_14, flexShrink: 1, lineHeight: 20, color: Colors.text },
  value: { ...Fonts.weight700_14, lineHeight: 20, color: Colors.text },
  position: { paddingVertical: 4 },
  disclaimer: { ...Fonts.weight300_12, lineHeight: 18, color: Colors.text02 },
  disclaimerTitle: { ...Fonts.weight500_12 }
})
