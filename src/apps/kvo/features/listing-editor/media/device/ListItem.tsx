import { selectedProps } from '@vimble/foundation/selectedProps'
import { Image } from '@vimble/packages/kelvaro/Image'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '../../../../kit/press/Touchable'
import { Text } from '../../../../kit/text/Text'
import { Colors, useTheme } from '../../../../kit/theme'
import type { GalleryItem } from '../../../device-media/offers'
import { SelectedMark } from '../SelectedMark'
import { durationFormatter } from './durationFormatter'

interface ListItemProps {
  id: string
  item: GalleryItem
  isSelected: boolean
  onPress: (item: GalleryItem) => void
  onLongPress: (item: GalleryItem) => void
}

/** Tile for a photo or video in one of the phone's albums. */
export const ListItem = memo(function ListItem({ id, item, isSelected, onPress, onLongPress }: ListItemProps) {
  const { mediaGallery: themeStyles } = useTheme()
  return (
    <View style={styles.place}>
      <Touchable
        id={`${id}-cta`}
        accessibilityLabel={item.name}
        {...selectedProps(isSelected)}
        style={themeStyles.item}
        onPress={() => onPress(item)}
        onLongPress={() => onLongPress(item)}
      >
        <Image id={`${id}-image`} source={item.path} contentFit="cover" style={StyleSheet.absoluteFill} />
        {item.type.includes('video') && item.playableDuration !== undefined && (
          <View style={styles.duration}>
            <Text id={`${id}-duration-title`} type={Text.types.CaptionTinyBold} style={styles.durationText}>
              {durationFormatter(item.playableDuration)}
            </Text>
          </View>
        )}
        {isSelected && <SelectedMark id={`${id}-check-icon`} />}
      </Touchable>
    </View>
  )
})

const styles = StyleSheet.create({
  place: { width: '33.33%' },
  duration: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    borderRadius: 4,
    paddingHorizontal: 4,
    backgroundColor: Colors.black50
  },
  durationText: { color: Colors.white }
})
