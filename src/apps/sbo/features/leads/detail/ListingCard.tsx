import { StyleSheet, View } from 'react-native'
import { AnalyticsTracks } from '../../../base/analytics/AnalyticsTracks'
import { getPrice } from '../../../base/listing-labels/listingLabels'
import { openScreen } from '../../../base/navigation/openScreen'
import { LISTING_PREVIEW } from '../../../base/navigation/screenNames'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import type { GlyphName } from '../../../kit/icons/GlyphName'
import { Icon } from '../../../kit/icons/Icon'
import { Image } from '../../../kit/images/Image'
import { ImagePlaceholder } from '../../../kit/images/ImagePlaceholder'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { type Lead, type LeadListing, Marketplaces } from '../../../stores/leads/Lead'
import { useOpenOverview } from '../../../stores/listings/useOpenOverview'
import { useLeadsMarketplace } from './useLeadsMarketplace'

interface RoomsProps {
  count?: string | null
  icon: GlyphName
  label: TextId
}

const Rooms = ({ count, icon, label }: RoomsProps) =>
  count ? (
    <View accessible role="img" aria-label={translate(label, { count })} style={styles.rooms}>
      <Text style={styles.text}>{count}</Text>
      <Icon iconName={icon} style={styles.icon} />
    </View>
  ) : null

interface ListingCardProps {
  lead: Lead
  listing: LeadListing
}

/** The listing that the enquiry is about. */
export function ListingCard({ lead, listing }: ListingCardProps) {
  const openOverview = useOpenOverview()
  const isOurs = useLeadsMarketplace(lead.isCrossListingActive, lead.marketplace).includes(Marketplaces.Sbo)
  const { id, formattedTitle, images, location, bedroom, bathroom, builtUp, landArea, channel } = listing
  const picture = images?.[0]?.url
  const area = builtUp?.text || landArea?.text
  const view = () => {
    AnalyticsTracks.clickViewListingTrack({ leadDetails: lead })
    const url = lead.listingPreviewLink
    if (url) openScreen(LISTING_PREVIEW, { url, listingTitle: formattedTitle ?? undefined })
    else openOverview({ id: id!, title: formattedTitle, isAbove: true })
  }
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.label}>{translate('lead_about_listing')}</Text>
        {isOurs && id ? (
          <Touchable role="link" onPress={view} style={styles.link}>
            <Text style={styles.linkText}>{translate('lead_view_listing')}</Text>
          </Touchable>
        ) : null}
      </View>
      <View style={styles.row}>
        <View style={styles.picture}>
          {picture ? <Image source={{ uri: picture }} style={styles.image} /> : <ImagePlaceholder />}
        </View>
        <View style={styles.facts}>
          <Text numberOfLines={2} style={styles.title}>
            {formattedTitle}
          </Text>
          <Text numberOfLines={2} style={styles.text}>
            {location?.formattedAddress}
          </Text>
          <View style={styles.features}>
            <Rooms count={bedroom?.text} icon="bed" label="lead_bedrooms" />
            <Rooms count={bathroom?.text} icon="bath" label="lead_bathrooms" />
            {area ? <Text style={styles.text}>{area}</Text> : null}
          </View>
          <Text style={styles.price}>{[channel?.text, getPrice(listing)].filter(Boolean).join(' • ')}</Text>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: Colors.lightBorderColor },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  label: { ...Fonts.weight300_14, flexShrink: 1, color: Colors.text02 },
  link: { minHeight: 44, justifyContent: 'center', marginVertical: -8 },
  linkText: { ...Fonts.weight500_14, color: Colors.primaryBrandingColor },
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 80, height: 80, borderRadius: 8, overflow: 'hidden' },
  image: { width: '100%', height: '100%' },
  facts: { flex: 1, gap: 4 },
  title: { ...Fonts.weight500_16, color: Colors.text },
  text: { ...Fonts.weight300_14, color: Colors.text02 },
  features: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  rooms: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { fontSize: 16, color: Colors.text02 },
  price: { ...Fonts.weight500_14, color: Colors.text }
})
