import { useEffectEvent } from '@platform/react/useEffectEvent'
import { WebPage } from '@platform/web-pages/WebPage'
import { useMoves } from '@vimble/drag/movesContext'
import { EditPencilWriteOutline } from '@vimble/icons/EditPencilWriteOutline'
import { PlayGoFill } from '@vimble/icons/PlayGoFill'
import { Icon } from '@vimble/packages/listing-creation'
import { BadgeSmall } from '@vimble/packages/listing-creation/Badge'
import { RoundButton } from '@vimble/packages/listing-creation/Button'
import { memo, type ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { embedSource } from '../embedSource'
import { isMediaVideo } from '../media'
import { RotatedImage } from '../RotatedImage'
import type { GalleryMediaItem, GallerySectionGridProps, GalleryTile } from '../types'

interface MediaItemProps {
  tile: GalleryTile
  texts: GallerySectionGridProps['texts']
  /** Prefix of the test IDs. */
  id: string
  /** Handle for dragging the tile. */
  handle?: ReactNode
}

function Picture({ medium }: { medium: GalleryMediaItem }) {
  const { id, thumb, V150, V550, embed_html, turn, caption } = medium
  const isFilm = isMediaVideo(medium)
  const source = (isFilm ? thumb : V550 || V150) || undefined
  // Show the embedded page itself if there is no thumbnail, as for virtual tours.
  const page = !source && embed_html ? embedSource(embed_html) : undefined
  if (page) return <WebPage source={page} title={caption || `${id}`} style={styles.page} />
  return (
    <>
      <RotatedImage source={source} turn={turn} style={StyleSheet.absoluteFill} />
      {isFilm && (
        <View style={styles.centre}>
          <View style={styles.play}>
            <Icon icon={PlayGoFill} width={32} height={32} color="icon/static/primary" />
          </View>
        </View>
      )}
    </>
  )
}

interface ItemProps extends Pick<MediaItemProps, 'texts' | 'id' | 'handle'>, Pick<GalleryTile, 'medium' | 'label'> {
  editLabel?: string
  onClick: () => void
  onEdit: () => void
}

/** Returns whether two objects are shallowly equal. */
const isSame = (one: object, other: object) => {
  const values = new Map(Object.entries(other))
  return (
    Object.entries(one).length === values.size &&
    Object.entries(one).every(([name, value]) => values.get(name) === value)
  )
}

const areSame = ({ medium, texts, ...rest }: ItemProps, next: ItemProps) => {
  const { medium: nextMedium, texts: nextTexts, ...nextRest } = next
  return isSame(medium, nextMedium) && isSame(texts, nextTexts) && isSame(rest, nextRest)
}

/** A media item in its section's grid, with its badges and a button for its menu. */
export function MediaItem({ tile: { medium, label, onClick, edit }, ...others }: MediaItemProps) {
  const open = useEffectEvent(onClick)
  const openMenu = useEffectEvent(() => edit?.onClick())
  return <Item {...others} medium={medium} label={label} editLabel={edit?.label} onClick={open} onEdit={openMenu} />
}

/** Memoized by value, because each new photo creates new props for all tiles. */
const Item = memo(function Item({ medium, label, editLabel, onClick, onEdit, texts, id, handle }: ItemProps) {
  const { caption, isCover, statusCode } = medium
  const isSuspended = statusCode === 'SUSP'
  const moves = useMoves()
  return (
    <View style={styles.item} testID={`test-${id}-item-${medium.id}`}>
      <Pressable
        role="button"
        aria-label={caption || texts.open}
        {...moves}
        onPress={onClick}
        style={StyleSheet.absoluteFill}
      >
        <Picture medium={medium} />
        {isSuspended && <View style={styles.shade} />}
      </Pressable>
      <View style={styles.marks}>
        {isCover && (
          <BadgeSmall color="green">
            <BadgeSmall.Text>{texts.cover}</BadgeSmall.Text>
          </BadgeSmall>
        )}
        {isSuspended && (
          <BadgeSmall color="orange">
            <BadgeSmall.Text>{texts.suspended}</BadgeSmall.Text>
          </BadgeSmall>
        )}
      </View>
      <View style={styles.tags}>
        {[label, caption].map(
          text =>
            Boolean(text) && (
              <BadgeSmall key={text} color="neutral">
                <BadgeSmall.Text>{text}</BadgeSmall.Text>
              </BadgeSmall>
            )
        )}
      </View>
      {editLabel && (
        <RoundButton
          small
          type="secondary"
          aria-label={editLabel}
          onPress={onEdit}
          style={styles.edit}
          testID={`test-${id}-edit-${medium.id}`}
        >
          <EditPencilWriteOutline />
        </RoundButton>
      )}
      {handle && (
        <View style={styles.handle} testID={`test-${id}-handle`}>
          {handle}
        </View>
      )}
    </View>
  )
}, areSame)

const styles = StyleSheet.create({
  item: { flex: 1, borderRadius: 8, borderWidth: 1, borderColor: '#EFF1F5', overflow: 'hidden' },
  page: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  play: { padding: 12, borderRadius: 28, backgroundColor: '#00000080' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: '#00000048' },
  marks: {
    position: 'absolute',
    top: 10,
    left: 10,
    right: 56,
    gap: 4,
    alignItems: 'flex-start',
    pointerEvents: 'none'
  },
  tags: {
    position: 'absolute',
    bottom: 10,
    left: 10,
    right: 56,
    gap: 4,
    alignItems: 'flex-start',
    pointerEvents: 'none'
  },
  edit: { position: 'absolute', top: 8, right: 8 },
  handle: { position: 'absolute', bottom: 8, right: 8 }
})
