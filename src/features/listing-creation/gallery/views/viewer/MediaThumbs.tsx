import { hasMouse } from '@platform/device/hasMouse'
import { selectedProps } from '@vimble/foundation/selectedProps'
import type { Glyph } from '@vimble/icon/Glyph'
import { CheckboxCheckCheckmarkConfirmFill } from '@vimble/icons/CheckboxCheckCheckmarkConfirmFill'
import { ErrorWarningAlertFill } from '@vimble/icons/ErrorWarningAlertFill'
import { PlayGoFill } from '@vimble/icons/PlayGoFill'
import { PlusSquareAddOutline } from '@vimble/icons/PlusSquareAddOutline'
import { Icon, Surface, useVimble } from '@vimble/packages/listing-creation'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { getIsMediaPickedFromLibrary, isMediaVideo } from '../media'
import { RotatedImage } from '../RotatedImage'
import type { EditMediaGalleryProps, GalleryMediaItem } from '../types'

type MediaThumbsProps = Pick<
  EditMediaGalleryProps,
  'mediaItems' | 'selectedMediaIndex' | 'onMediaItemsClick' | 'addMedia' | 'pickedProjectMediaItems' | 'texts' | 'id'
>

const WIDTH = 80

const isSuspended = ({ statusCode }: GalleryMediaItem) => statusCode === 'SUSP'

function badgeOf(medium: GalleryMediaItem, picked: readonly GalleryMediaItem[] = []): Glyph | undefined {
  if (isSuspended(medium)) return ErrorWarningAlertFill
  if (isMediaVideo(medium)) return PlayGoFill
  return getIsMediaPickedFromLibrary(medium.id, picked) ? CheckboxCheckCheckmarkConfirmFill : undefined
}

/** Thumbnails of all media, for jumping to one of them. Keeps the selected one visible. */
export function MediaThumbs(props: MediaThumbsProps) {
  const { mediaItems, selectedMediaIndex, onMediaItemsClick, addMedia, pickedProjectMediaItems, texts, id } = props
  const { spacing } = useVimble()
  const tile = [styles.tile, { margin: spacing('x1') }]
  const { width } = useWindowDimensions()
  const strip = useRef<ScrollView>(null)
  const step = WIDTH + 2 * spacing('x1')
  // Projects have hundreds of photos, so only render those near the visible area, and leave space for the others.
  const visibleCount = Math.ceil(width / step)
  const [page, setPage] = useState(0)
  const begin = Math.min(mediaItems.length, Math.max(0, (page - 1) * visibleCount))
  const end = (page + 2) * visibleCount
  const spacer = (count: number) => count > 0 && <View style={{ width: count * step }} />
  useEffect(() => {
    strip.current?.scrollTo({ x: Math.max(0, (selectedMediaIndex + 0.5) * step - width / 2), animated: true })
  }, [selectedMediaIndex, step, width])

  const thumb = (medium: GalleryMediaItem, index: number) => {
    const badge = badgeOf(medium, pickedProjectMediaItems)
    const isSelected = index === selectedMediaIndex
    const borderColor = isSelected ? 'border/brand/blue' : 'border/active/primary'
    const picture = isMediaVideo(medium) ? medium.thumb : medium.V150
    return (
      <Surface.Pressable
        key={medium.id}
        role="button"
        aria-label={`${index + 1} / ${mediaItems.length}`}
        {...selectedProps(isSelected)}
        onPress={() => onMediaItemsClick(index)}
        backgroundColor="fill/active/tertiary"
        borderRadius="small"
        borderWidth={2}
        borderColor={isSuspended(medium) ? 'border/brand/red' : borderColor}
        style={tile}
        testID={`test-${id}-thumb-${medium.id}`}
      >
        {picture ? <RotatedImage source={picture} turn={medium.turn} style={StyleSheet.absoluteFill} /> : null}
        {badge && (
          <View style={styles.badge}>
            <Icon
              icon={badge}
              width={20}
              height={20}
              color={isSuspended(medium) ? 'icon/error/primary' : 'icon/active/primary'}
            />
          </View>
        )}
      </Surface.Pressable>
    )
  }
  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={hasMouse()}
      onScroll={({ nativeEvent }) =>
        setPage(Math.max(0, Math.floor(nativeEvent.contentOffset.x / (visibleCount * step))))
      }
      scrollEventThrottle={16}
      style={styles.strip}
    >
      {spacer(begin)}
      {mediaItems.slice(begin, end).map((medium, index) => thumb(medium, begin + index))}
      {spacer(mediaItems.length - end)}
      {addMedia && (
        <Surface.Pressable
          role="button"
          aria-label={texts.add}
          onPress={addMedia}
          backgroundColor="fill/active/tertiary"
          borderRadius="small"
          borderWidth={2}
          style={[...tile, styles.add]}
          testID="test-add-media-thumb"
        >
          <Icon icon={PlusSquareAddOutline} width={16} height={16} color="icon/active/tertiary" />
        </Surface.Pressable>
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, height: 80 },
  tile: { width: WIDTH, height: 54, overflow: 'hidden' },
  badge: { position: 'absolute', top: 12, left: 0, right: 0, alignItems: 'center' },
  add: { alignItems: 'center', justifyContent: 'center' }
})
