import { Draggable } from '@vimble/drag/Draggable'
import { DragToRerrange } from '@vimble/drag/DragToRerrange'
import { rearrange } from '@vimble/drag/getChangedIndexes'
import { SkeletonLoader } from '@vimble/placeholder/SkeletonLoader'
import { useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Grip } from './section/Grip'
import { MediaItem } from './section/MediaItem'
import { ScrollParent } from './section/ScrollParent'
import type { GallerySectionGridProps } from './types'

/** Between tiles, and between their rows. */
const GAP = 8

const grip = <Grip />

/** The media of a section. While none is being uploaded, their order can be changed. */
export function GallerySectionGrid(props: GallerySectionGridProps) {
  const { id, tiles, showColumns, uploadingItems = 0, texts, onReorder, movesUp, moveTexts } = props
  const [isDragging, setDragging] = useState(false)
  const scroll = useContext(ScrollParent)
  if (tiles.length + uploadingItems === 0) return null
  const isSortable = !!onReorder && uploadingItems === 0 && tiles.length > 1
  const hasCover = tiles[0]?.medium.isCover === true
  // Buyers would see no cover.
  const noCover = () => (hasCover ? [0] : [])
  const place = showColumns ? styles.half : styles.whole
  return (
    <DragToRerrange
      {...scroll}
      isExchange={index => !movesUp || tiles[index]?.medium.isCover === true}
      blacklistPositions={tiles.map(({ medium }) => (medium.statusCode === 'SUSP' ? noCover : undefined))}
      moveTexts={moveTexts}
      disabled={!isSortable}
      containerStyle={styles.section}
      onDragStart={() => setDragging(true)}
      onDragEnd={() => setDragging(false)}
      onSwap={(from, to, changedIndexes) =>
        onReorder?.(
          from,
          to,
          rearrange(tiles, changedIndexes).map(({ medium }) => medium)
        )
      }
      renderExtraItems={() =>
        Array.from({ length: uploadingItems }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
          <View key={`uploading-${index}`} style={place}>
            <SkeletonLoader
              width="100%"
              height="100%"
              style={styles.uploading}
              testID={`test-${id}-uploading-${index}`}
            />
          </View>
        ))
      }
    >
      {tiles.map(tile => (
        <Draggable key={tile.medium.id} caption={tile.medium.caption} hasHandle containerStyle={place}>
          {isHeld => (
            <View style={[styles.tile, isHeld ? styles.held : isDragging && styles.waiting]}>
              <MediaItem tile={tile} texts={texts} id={id} handle={isSortable && grip} />
            </View>
          )}
        </Draggable>
      ))}
    </DragToRerrange>
  )
}

const styles = StyleSheet.create({
  section: { marginVertical: 16, marginHorizontal: -GAP / 2, flexDirection: 'row', flexWrap: 'wrap', rowGap: GAP },
  half: { width: '50%', height: 200, paddingHorizontal: GAP / 2 },
  whole: { width: '100%', height: 246, paddingHorizontal: GAP / 2 },
  tile: { flex: 1 },
  held: { borderRadius: 8, boxShadow: '0 0 5px rgba(0, 0, 0, 0.2)', transform: [{ scale: 1.1 }] },
  waiting: { opacity: 0.5 },
  uploading: { borderRadius: 8, borderWidth: 1, borderColor: '#EFF1F5', backgroundColor: '#C1C9D2' }
})
