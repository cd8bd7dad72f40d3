import { Draggable } from '@vimble/drag/Draggable'
import { DragToRerrange } from '@vimble/drag/DragToRerrange'
import { rearrange } from '@vimble/drag/getChangedIndexes'
import { useRowsInView } from '@vimble/foundation/useRowsInView'
import { SkeletonLoader } from '@vimble/placeholder/SkeletonLoader'
import { useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Grip } from './section/Grip'
import { MediaItem } from './section/MediaItem'
import { ScrollParent } from './section/ScrollParent'
import type { GallerySectionGridProps } from './types'

/** Gap between tiles and between rows. */
const GAP = 8

const grip = <Grip />

const tileStyleOf = ({ showColumns }: Pick<GallerySectionGridProps, 'showColumns'>) =>
  showColumns ? styles.half : styles.whole

const Uploading = ({ id, uploadingItems = 0, showColumns }: GallerySectionGridProps) =>
  Array.from({ length: uploadingItems }, (_, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the placeholders are identical
    <View key={`uploading-${index}`} style={tileStyleOf({ showColumns })}>
      <SkeletonLoader width="100%" height="100%" style={styles.uploading} testID={`test-${id}-uploading-${index}`} />
    </View>
  ))

/** Grid without drag and drop. Only renders rows near the visible area, because projects have hundreds of photos. */
function FixedGrid(props: GallerySectionGridProps) {
  const { id, tiles, showColumns, texts } = props
  const tileStyle = tileStyleOf(props)
  const columns = showColumns ? 2 : 1
  const rows = Math.ceil(tiles.length / columns)
  const rowHeight = tileStyle.height + GAP
  const { scrollValue } = useContext(ScrollParent)
  const { grid, begin, end } = useRowsInView({ rows, rowHeight, scrollValue })
  const spacer = (count: number) => count > 0 && <View style={{ width: '100%', height: count * rowHeight - GAP }} />
  return (
    <View ref={grid} style={styles.section}>
      {spacer(begin)}
      {tiles.slice(begin * columns, end * columns).map(tile => (
        <View key={tile.medium.id} style={tileStyle}>
          <MediaItem tile={tile} texts={texts} id={id} />
        </View>
      ))}
      {spacer(rows - end)}
      <Uploading {...props} />
    </View>
  )
}

/** The media of a section. They can be reordered while nothing is being uploaded. */
export function GallerySectionGrid(props: GallerySectionGridProps) {
  if (props.tiles.length + (props.uploadingItems ?? 0) === 0) return null
  return props.onReorder ? <SortableGrid {...props} /> : <FixedGrid {...props} />
}

function SortableGrid(props: GallerySectionGridProps) {
  const { id, tiles, uploadingItems = 0, texts, onReorder, moveTexts } = props
  const [isDragging, setDragging] = useState(false)
  const scroll = useContext(ScrollParent)
  const isSortable = uploadingItems === 0 && tiles.length > 1
  const hasCover = tiles[0]?.medium.isCover === true
  // Positions that a suspended photo can't be moved to: the cover's, because buyers can't see the photo.
  const coverPosition = () => (hasCover ? [0] : [])
  return (
    <DragToRerrange
      {...scroll}
      isExchange
      blacklistPositions={tiles.map(({ medium }) => (medium.statusCode === 'SUSP' ? coverPosition : undefined))}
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
      renderExtraItems={() => <Uploading {...props} />}
    >
      {tiles.map(tile => (
        <Draggable key={tile.medium.id} caption={tile.medium.caption} hasHandle containerStyle={tileStyleOf(props)}>
          {isDragged => (
            <View style={[styles.tile, isDragged ? styles.held : isDragging && styles.waiting]}>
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
