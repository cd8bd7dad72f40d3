import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '../../../../base/texts/translate'
import { Icon } from '../../../../kit/icons/Icon'
import { Image } from '../../../../kit/images/Image'
import { Touchable } from '../../../../kit/press/Touchable'
import { Colors } from '../../../../kit/styles/Colors'
import { Fonts } from '../../../../kit/styles/Fonts'
import { Text } from '../../../../kit/text/Text'
import type { GalleryPhoto } from '../../../../stores/listing-creation/ListingMedia'

export interface Tile extends GalleryPhoto {
  isAuctionImage?: boolean
}

interface PhotoTileProps {
  photo: Tile
  isSelected: boolean
  onPress: (photo: Tile) => void
}

/** A photo in the library. Only renders again when it is selected or deselected. */
export const PhotoTile = memo(function PhotoTile({ photo, isSelected, onPress }: PhotoTileProps) {
  const { id, path, isAuctionImage } = photo
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      aria-label={translate(isAuctionImage ? 'library_auction_photo' : 'library_photo', { number: id + 1 })}
      onPress={() => onPress(photo)}
      style={styles.tile}
    >
      <Image source={{ uri: path }} recyclingKey={path} contentFit="cover" style={styles.picture} />
      {isAuctionImage ? (
        <View style={styles.label}>
          <Text style={styles.labelText}>AUCTION IMAGE</Text>
        </View>
      ) : null}
      {isSelected ? (
        <View style={styles.mark}>
          <View style={styles.circle}>
            <Icon iconName="check_circle" style={styles.check} />
          </View>
        </View>
      ) : null}
    </Touchable>
  )
})

const styles = StyleSheet.create({
  tile: { width: '100%', aspectRatio: 1, padding: 1 },
  picture: { flex: 1, backgroundColor: Colors.disabledBackground },
  label: { position: 'absolute', left: 1, right: 1, bottom: 6, alignItems: 'center' },
  labelText: {
    ...Fonts.weight500_10,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 2,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.6)'
  },
  mark: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    padding: 6,
    backgroundColor: 'rgba(255, 255, 255, 0.5)'
  },
  circle: { borderRadius: 12, backgroundColor: Colors.white },
  check: { fontSize: 24, color: Colors.primaryBrandingColor }
})
