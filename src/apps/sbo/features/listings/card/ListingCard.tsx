import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useAppContext } from '../../../base/app-context/AppContext'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Image } from '../../../kit/images/Image'
import { ImagePlaceholder } from '../../../kit/images/ImagePlaceholder'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Listing } from '../../../stores/listings/Listing'
import type { CardAction } from '../actions/logAction'
import { ListingCardHelper } from './ListingCardHelper'
import { RenderAttribute } from './RenderAttribute'
import { TierTag } from './TierTag'

const { IMAGE_CONTAINER_FLEX, SUMMARY_FLEX, getTitle, getAddress, getLocation, getPrice, getBuiltUpArea, getLandArea } =
  ListingCardHelper

/** How sharp thumbnails are. */
const DENSITY = 3

const labels: Record<CardAction, TextId> = {
  readvertise: 'common_readvertise',
  upgrade: 'common_upgrade',
  reactivate: 'reactivate'
}

interface ListingCardProps {
  listing: Listing
  actions: readonly CardAction[]
  onAction: (action: CardAction, listing: Listing) => void
  /** Something has just been done to it. */
  isMarked: boolean
}

function Thumbnail({ listing: { images } }: { listing: Listing }) {
  const { mediaApi } = useAppContext()
  const { width } = useWindowDimensions()
  const [first] = images ?? []
  if (!first) return <ImagePlaceholder />
  const uri = mediaApi.thumbnailImageUrl(first, DENSITY, width, IMAGE_CONTAINER_FLEX)
  return <Image source={{ uri }} recyclingKey={uri} contentFit="cover" style={styles.photo} />
}

/** One of the agent's listings, with what can be done at once. The list uses a card again for another listing. */
export function ListingCard({ listing, actions, onAction, isMarked }: ListingCardProps) {
  const title = getTitle(listing)
  const price = getPrice(listing)
  const areas = [getBuiltUpArea(listing), getLandArea(listing)].filter(Boolean).join(' | ')
  return (
    <View role="group" aria-label={title ?? undefined} style={[styles.card, isMarked && styles.marked]}>
      <View style={styles.row}>
        <View style={styles.picture}>
          <Thumbnail listing={listing} />
        </View>
        <View style={styles.summary}>
          <TierTag listing={listing} />
          <Text role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {[getAddress(listing), getLocation(listing)].filter(Boolean).map(line => (
            <Text key={line} numberOfLines={1} style={styles.text}>
              {line}
            </Text>
          ))}
          {price ? <Text style={styles.price}>{price}</Text> : null}
          {areas ? <Text style={styles.text}>{areas}</Text> : null}
          <RenderAttribute listing={listing} />
        </View>
      </View>
      {actions.length > 0 ? (
        <View style={styles.buttons}>
          {actions.map(action => {
            const ActionButton = action === 'readvertise' ? Button.Outlined : Button.Contained
            return (
              <ActionButton
                key={action}
                title={translate(labels[action])}
                onPress={() => onAction(action, listing)}
                style={styles.button}
              />
            )
          })}
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginHorizontal: 16,
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.lightBorderColor,
    backgroundColor: Colors.white
  },
  marked: { borderColor: Colors.justExtendedBorderColor, boxShadow: `0 0 0 1px ${Colors.justExtendedBorderColor}` },
  row: { flexDirection: 'row', gap: 12 },
  picture: { flex: IMAGE_CONTAINER_FLEX, minHeight: 120, borderRadius: 4, overflow: 'hidden' },
  photo: { ...StyleSheet.absoluteFill },
  summary: { flex: SUMMARY_FLEX, gap: 4 },
  title: { ...Fonts.weight500_16, color: Colors.text },
  text: { ...Fonts.weight300_12, color: Colors.text02 },
  price: { ...Fonts.weight700_14, color: Colors.text },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, minHeight: 44, paddingHorizontal: 8 }
})
