import { openExternally } from '@platform/links/outsideLinks'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useAppContext } from '../../../base/app-context/AppContext'
import { LocationFormatter } from '../../../base/formats/LocationFormatter'
import { NO_VALUE } from '../../../base/listing-labels/get'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import { Image } from '../../../kit/images/Image'
import { ImagePlaceholder } from '../../../kit/images/ImagePlaceholder'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Listing } from '../../../stores/listings/Listing'
import { ListingCardHelper } from '../card/ListingCardHelper'
import { editButtonOf, type SectionProps } from '../sections/editButtonOf'
import { ListingSection } from '../sections/ListingSection'

/** Pixel density of the photo. */
const DENSITY = 2

const count = (list: readonly unknown[] | null | undefined, one: TextId, many: TextId) =>
  list?.length ? `${list.length} ${translate(list.length === 1 ? one : many)}` : undefined

/** Shows how many photos and floor plans there are, and a link to the video. */
function MediaLine({ listing: { images, floorPlans, photo360s, videos } }: { listing: Listing }) {
  const counts = [
    count(images, 'photo', 'photos'),
    count(floorPlans, 'floorplan', 'floorplans'),
    count(photo360s, 'equirectangular_image', 'equirectangular_images')
  ].filter(Boolean)
  const video = videos?.[0]?.url
  if (counts.length === 0 && !video) return null
  return (
    <View style={styles.media}>
      <Text style={styles.text}>{counts.join(' · ')}</Text>
      {video ? (
        <>
          {counts.length > 0 ? <Text style={styles.text}>·</Text> : null}
          <Touchable role="link" hitSlop={12} onPress={() => void openExternally(video)}>
            <Text style={styles.link}>{translate('media_video')}</Text>
          </Touchable>
        </>
      ) : null}
    </View>
  )
}

/** Shows the listing's first photo, name, price and address. */
export function ListingTop(props: SectionProps) {
  const { listing } = props
  const { mediaApi } = useAppContext()
  const { width } = useWindowDimensions()
  const [cover] = listing.images ?? []
  const { location } = listing
  const lines = [LocationFormatter.address(location?.address), LocationFormatter.addressLite(location)].filter(Boolean)
  return (
    <>
      <View style={styles.cover}>
        {cover ? (
          <Image
            source={{ uri: mediaApi.thumbnailImageUrl(cover, DENSITY, width, 1) }}
            contentFit="cover"
            style={styles.photo}
          />
        ) : (
          <ImagePlaceholder />
        )}
      </View>
      <View style={styles.head}>
        <Text style={styles.name}>{ListingCardHelper.getName(listing)}</Text>
        <Text style={styles.price}>{ListingCardHelper.getPrice(listing)}</Text>
      </View>
      <ListingSection title={translate('listing_address')} {...editButtonOf(props)} style={styles.address}>
        <View>
          {(lines.length > 0 ? lines : [NO_VALUE]).map(line => (
            <Text key={line} style={styles.text}>
              {line}
            </Text>
          ))}
        </View>
        <MediaLine listing={listing} />
      </ListingSection>
    </>
  )
}

const styles = StyleSheet.create({
  cover: { width: '100%', aspectRatio: 16 / 10, maxHeight: 320 },
  photo: { ...StyleSheet.absoluteFill },
  head: { gap: 4, paddingTop: 16, paddingHorizontal: 16 },
  name: { ...Fonts.weight500_18, color: Colors.text },
  price: { ...Fonts.weight700_18, color: Colors.text },
  address: { gap: 8, borderTopWidth: 0 },
  media: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  text: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text02 },
  link: { ...Fonts.weight500_14, lineHeight: 20, color: Colors.tintColor, textDecorationLine: 'underline' }
})
