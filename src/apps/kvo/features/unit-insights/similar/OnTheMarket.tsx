import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Image } from '@vimble/packages/kelvaro/Image'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Card } from '../cards/Card'
import { CardBackgroundType } from '../cards/CardBackgroundType'
import { CardState } from '../cards/CardState'
import { NoDataFound } from '../cards/NoDataFound'
import type { SimilarListing } from '../data/records'
import { priceText, sizeText } from '../transactions/usePastTransactionTabularData'
import { unitTypeText } from '../unit-type/unitTypeText'
import { useSimilarListings } from './useSimilarListings'

function ListingRow({ listing }: { listing: SimilarListing }) {
  const { spacing, borderRadius } = useVimble()
  const { thumbnail, askingPrice, price, projectName, address, bedrooms, bathrooms, areaSqft, size } = listing
  const facts = [unitTypeText(bedrooms, bathrooms), sizeText(areaSqft ?? size)]
  return (
    <View style={[styles.row, { gap: spacing('x3') }]}>
      <Surface backgroundColor="fill/neutral/primary" style={[styles.photo, { borderRadius: borderRadius('medium') }]}>
        {thumbnail && <Image source={thumbnail} contentFit="cover" style={StyleSheet.absoluteFill} />}
      </Surface>
      <View style={styles.text}>
        <Text typography="label/s">{priceText(askingPrice ?? price)}</Text>
        <Text typography="body/xs" numberOfLines={2}>
          {[projectName, address].filter(Boolean).join(', ')}
        </Text>
        <Text typography="caption/xs" color="text/active/secondary">
          {facts.filter(Boolean).join(' · ')}
        </Text>
      </View>
    </View>
  )
}

/** Current listings similar to the selected unit. */
export const OnTheMarket = observer(() => {
  const { formatMessage } = useLocalize()
  const { listings } = useSimilarListings()
  return (
    <Card
      header={{ title: formatMessage({ id: 'unit_insights.similar_units.on_the_market.title' }) }}
      config={{ background: CardBackgroundType.White, showBorder: true, showDivider: false, showFeedback: false }}
    >
      <CardState pieces={['similarListings']}>
        {listings.length === 0 ? (
          <NoDataFound messageId="unit_insights.similar_units.on_the_market.none" />
        ) : (
          listings.map(listing => <ListingRow key={listing.id} listing={listing} />)
        )}
      </CardState>
    </Card>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  photo: { width: 72, height: 72, overflow: 'hidden' },
  text: { flex: 1, justifyContent: 'center', gap: 2 }
})
