import type { ListingPerformance } from '@service/agent-insights/ListingPerformance'
import { HomeRoofHouseOutline } from '@vimble/icons/HomeRoofHouseOutline'
import { Image } from '@vimble/image'
import { Icon, Surface, Text } from '@vimble/packages/listing-overview'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../texts/useLocalize'
import { formatCount, formatListedDate, formatPrice, formatTransaction } from './formatFacts'

interface PerformanceListingCardProps {
  listing: ListingPerformance
  onPress: (listing: ListingPerformance) => void
}

/** A listing with its impressions, views and leads. */
export function PerformanceListingCard({ listing, onPress }: PerformanceListingCardProps) {
  const { formatMessage } = useLocalize()
  const { listingId, propertyName, coverImageUrl, transactionType, listedDate } = listing
  const facts = [formatTransaction(transactionType, formatMessage), formatListedDate(listedDate)]
  return (
    <Surface.Pressable
      role="button"
      backgroundColor="fill/neutral/secondary"
      borderColor="border/inactive/primary"
      borderWidth={1}
      borderRadius="large"
      testID="performance-listing"
      style={styles.card}
      onPress={() => onPress(listing)}
    >
      <View style={styles.row}>
        <Surface backgroundColor="fill/neutral/primary" borderRadius="medium" style={styles.cover}>
          <Icon icon={HomeRoofHouseOutline} width={24} height={24} color="icon/active/secondary" />
          {coverImageUrl ? (
            <Image
              source={coverImageUrl}
              recyclingKey={listingId}
              accessibilityLabel=""
              contentFit="cover"
              style={StyleSheet.absoluteFill}
            />
          ) : null}
        </Surface>
        <View style={styles.facts}>
          <Text typography="label/m" numberOfLines={2}>
            {propertyName || listingId}
          </Text>
          <Text typography="label/s">{formatPrice(listing, formatMessage)}</Text>
          <Text typography="caption/xs" color="text/active/secondary">
            {facts.filter(Boolean).join(' · ')}
          </Text>
        </View>
      </View>
      <View style={styles.row}>
        {(['impressions', 'views', 'leads'] as const).map(name => (
          <View key={name} style={styles.metric}>
            <Text typography="caption/xs" color="text/active/secondary" numberOfLines={1}>
              {formatMessage({ id: `card.metric.${name}` })}
            </Text>
            <Text typography="label/m">{formatCount(listing[name])}</Text>
          </View>
        ))}
      </View>
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 12, padding: 12, gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  cover: { width: 72, height: 72, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  facts: { flex: 1, gap: 2 },
  metric: { flex: 1 }
})
