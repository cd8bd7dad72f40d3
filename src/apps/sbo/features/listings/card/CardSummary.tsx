import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useAppContext } from '../../../base/app-context/AppContext'
import { Image } from '../../../kit/images/Image'
import { ImagePlaceholder } from '../../../kit/images/ImagePlaceholder'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Listing } from '../../../stores/listings/Listing'
import { ListingCardHelper } from './ListingCardHelper'
import { RenderAttribute } from './RenderAttribute'
import { TierTag } from './TierTag'

const { IMAGE_CONTAINER_FLEX, SUMMARY_FLEX, getName, getAddress, getLocation, getPrice, getKind, getAreas } =
  ListingCardHelper

/** Pixel density of the thumbnails. */
const DENSITY = 3

function Thumbnail({ listing: { images } }: { listing: Listing }) {
  const { mediaApi } = useAppContext()
  const { width } = useWindowDimensions()
  const [first] = images ?? []
  if (!first) return <ImagePlaceholder />
  const uri = mediaApi.thumbnailImageUrl(first, DENSITY, width, IMAGE_CONTAINER_FLEX)
  return <Image source={{ uri }} recyclingKey={uri} contentFit="cover" style={styles.photo} />
}

const renderLine = (line: string | null) =>
  line ? (
    <Text key={line} numberOfLines={1} style={styles.text}>
      {line}
    </Text>
  ) : null

interface CardSummaryProps {
  listing: Listing
  /** Called when the title is pressed. */
  onOpen?: () => void
}

/** Shows the listing's photo, address, price and status. */
export function CardSummary({ listing, onOpen }: CardSummaryProps) {
  const price = getPrice(listing)
  const title = getName(listing)
  const kind = getKind(listing)
  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        <Thumbnail listing={listing} />
      </View>
      <View style={styles.summary}>
        <TierTag listing={listing} />
        <View role="heading">
          <Touchable role={onOpen ? 'link' : 'none'} accessible={!!onOpen} disabled={!onOpen} onPress={onOpen}>
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
          </Touchable>
        </View>
        {[getAddress(listing), getLocation(listing)].map(renderLine)}
        {price ? <Text style={styles.price}>{price}</Text> : null}
        {[kind === title ? null : kind, getAreas(listing)].map(renderLine)}
        <RenderAttribute listing={listing} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  picture: { flex: IMAGE_CONTAINER_FLEX, minHeight: 120, borderRadius: 4, overflow: 'hidden' },
  photo: { ...StyleSheet.absoluteFill },
  summary: { flex: SUMMARY_FLEX, gap: 4 },
  title: { ...Fonts.weight500_16, color: Colors.text },
  text: { ...Fonts.weight300_12, color: Colors.text02 },
  price: { ...Fonts.weight700_14, color: Colors.text }
})
