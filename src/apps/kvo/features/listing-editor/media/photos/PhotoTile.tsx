import { injectViewId } from '@platform/react/injectViewId'
import { Movable } from '@vimble/drag/Movable'
import { Image } from '@vimble/packages/kelvaro/Image'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { MediaStatusCodes } from '../../../../base/constants/media'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { Loader } from '../../../../kit/Loader'
import { DelayedTouchable } from '../../../../kit/listing/DelayedTouchable'
import type { DelayedTouchableProps } from '../../../../kit/listing/DelayedTouchableProps'
import { DeleteButton } from '../../../../kit/listing/DeleteButton'
import { Text } from '../../../../kit/text/Text'
import { Colors, useTheme } from '../../../../kit/theme'
import { VimbleProgressBar } from '../../../../kit/VimbleProgressBar'
import type { MediaRecord } from '../../record/ListingRecord'
import { type Displayed, isStored } from '../displayedMedia'

interface PhotoTileProps {
  id: string
  item: Displayed
  /** Whether this is the listing's first photo. */
  isCover: boolean
  /** Shows the whole image, uncropped. For floor plans. */
  isWhole: boolean
  /** The tile's drag gesture. Buttons on the tile wait for it, so that dragging doesn't press them. */
  waitFor?: DelayedTouchableProps['waitFor']
  onReviewPress: (photo: MediaRecord) => void
  onDeletePress: (photo: MediaRecord) => void
}

/** A photo or floor plan of the listing, or one that is still being uploaded. */
export const PhotoTile = observer(function PhotoTile({
  id,
  item,
  isCover,
  isWhole,
  waitFor,
  onReviewPress,
  onDeletePress
}: PhotoTileProps) {
  const { propertyPhoto: themeStyles } = useTheme()
  const { formatMessage } = useLocalize()
  if (!isStored(item)) {
    return (
      <View {...injectViewId(`${id}-placeholder`)} style={[themeStyles.container, styles.tile]}>
        <Image source={item.path} contentFit="cover" style={themeStyles.image} />
        <View style={styles.shade}>
          <Loader />
        </View>
        {item.progress !== undefined && (
          <View style={styles.progress}>
            <VimbleProgressBar label={formatMessage({ id: 'listing_video.on_its_way' })} percentage={item.progress} />
          </View>
        )}
      </View>
    )
  }
  const isSuspended = item.statusCode === MediaStatusCodes.Susp
  const mark = isSuspended ? 'edit_listings.photo_suspended' : isCover && 'edit_listings.photo_cover'
  return (
    <View {...injectViewId(id)} style={[themeStyles.container, styles.tile, isWhole && styles.plan]}>
      <Movable style={themeStyles.image}>
        <Image source={item.V550 ?? item.url} contentFit={isWhole ? 'contain' : 'cover'} style={themeStyles.image} />
      </Movable>
      {isSuspended && (
        <DelayedTouchable
          id={`${id}-review-cta`}
          waitFor={waitFor}
          accessibilityLabel={formatMessage({ id: 'edit_listings.photo_ask_for_review' })}
          style={styles.shade}
          onPress={() => onReviewPress(item)}
        />
      )}
      {mark && (
        <View style={[styles.mark, isSuspended && styles.suspended]}>
          <Text type={Text.types.CaptionTinyBold} numberOfLines={1} style={styles.markText}>
            {formatMessage({ id: mark })}
          </Text>
        </View>
      )}
      <DeleteButton id={`${id}-delete-cta`} waitFor={waitFor} onPress={() => onDeletePress(item)} />
    </View>
  )
})

const styles = StyleSheet.create({
  tile: { flex: 1, aspectRatio: undefined },
  plan: { backgroundColor: Colors.white },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black50
  },
  progress: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  mark: {
    position: 'absolute',
    bottom: 6,
    left: 6,
    maxWidth: '90%',
    borderRadius: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    backgroundColor: Colors.black50,
    pointerEvents: 'none'
  },
  suspended: { backgroundColor: Colors.red },
  markText: { color: Colors.white }
})
