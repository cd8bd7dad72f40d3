import { injectViewId } from '@platform/react/injectViewId'
import { Movable } from '@vimble/drag/Movable'
import { PlayGoFill } from '@vimble/icons/PlayGoFill'
import { Image } from '@vimble/packages/kelvaro/Image'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Loader } from '../Loader'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import type { DelayedTouchableProps } from './DelayedTouchableProps'
import { DeleteButton } from './DeleteButton'

interface VideoItem {
  /** URL of an uploaded video. */
  file?: string | null
  /** Embed code of a linked video. */
  embed_html?: string | null
  thumb?: string | null
}

interface ListingVideoProps<Item> {
  id?: string
  data: Item
  /** Drag gesture of the tile. The delete button only reacts to a press once this gesture has failed. */
  waitFor?: DelayedTouchableProps['waitFor']
  onDeletePress?: (item: Item) => void
}

/** Video or virtual tour in the listing editor. Items without a file or embed code aren't ready yet. */
export function ListingVideo<Item extends VideoItem>({ id, data, waitFor, onDeletePress }: ListingVideoProps<Item>) {
  const { listingVideo: styles } = useTheme()
  const { formatMessage } = useLocalize()
  if (!data.file && !data.embed_html) {
    return (
      <View {...injectViewId(id && `${id}-placeholder`)} style={[styles.container, styles.placeholder]}>
        <Loader />
        <Text type={Text.types.Caption}>{formatMessage({ id: 'listing_video.on_its_way' })}</Text>
      </View>
    )
  }
  return (
    <View {...injectViewId(id)} style={styles.container}>
      <Movable style={StyleSheet.absoluteFill}>
        {data.thumb ? <Image source={data.thumb} style={styles.image} /> : null}
        <View style={styles.overlay}>
          <View style={styles.play}>
            <PlayGoFill width={24} height={24} fill={styles.playIcon.color as string} />
          </View>
        </View>
      </Movable>
      <DeleteButton id={id && `${id}-delete-cta`} waitFor={waitFor} onPress={() => onDeletePress?.(data)} />
    </View>
  )
}
