import { WebPage } from '@platform/WebPage'
import { EditPencilWriteOutline } from '@vimble/icons/EditPencilWriteOutline'
import { PlayGoFill } from '@vimble/icons/PlayGoFill'
import { Icon } from '@vimble/packages/listing-creation'
import { BadgeSmall } from '@vimble/packages/listing-creation/Badge'
import { RoundButton } from '@vimble/packages/listing-creation/Button'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { embedSource } from '../embedSource'
import { isMediaVideo } from '../media'
import { TurnedImage } from '../TurnedImage'
import type { GalleryMedium, GallerySectionGridProps, GalleryTile } from '../types'

interface MediaItemProps {
  tile: GalleryTile
  texts: GallerySectionGridProps['texts']
  /** Names it in test ids. */
  id: string
  /** By which it is dragged. */
  handle?: ReactNode
}

function Picture({ medium }: { medium: GalleryMedium }) {
  const { id, thumb, V150, V550, embed_html, turn, caption } = medium
  const isFilm = isMediaVideo(medium)
  const source = (isFilm ? thumb : V550 || V150) || undefined
  // A tour has no still of its own.
  const page = !source && embed_html ? embedSource(embed_html) : undefined
  if (page) return <WebPage source={page} title={caption || `${id}`} style={styles.page} />
  return (
    <>
      <TurnedImage source={source} turn={turn} style={StyleSheet.absoluteFill} />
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

/** One medium of a section: what it shows, what it is, and the way to what can be done with it. */
export function MediaItem({ tile, texts, id, handle }: MediaItemProps) {
  const { medium, onClick, edit, label } = tile
  const { caption, isCover, statusCode } = medium
  const isSuspended = statusCode === 'SUSP'
  return (
    <View style={styles.item} testID={`test-${id}-item-${medium.id}`}>
      <Pressable role="button" aria-label={caption || texts.open} onPress={onClick} style={StyleSheet.absoluteFill}>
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
            text && (
              <BadgeSmall key={text} color="neutral">
                <BadgeSmall.Text>{text}</BadgeSmall.Text>
              </BadgeSmall>
            )
        )}
      </View>
      {edit && (
        <RoundButton
          small
          type="secondary"
          aria-label={edit.label}
          onPress={edit.onClick}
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
}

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
