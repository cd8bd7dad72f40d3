import { SkeletonLoader } from '@vimble/placeholder/SkeletonLoader'
import { type ComponentType, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { MediaItem } from './section/MediaItem'
import type { SortableTilesProps } from './section/SortableTiles'
import { GAP, tileHeight } from './section/tileMeasures'
import type { GallerySectionGridProps } from './types'

let SortableTiles: ComponentType<SortableTilesProps> | undefined

/** Until its script has come, the tiles only keep still. */
function useSortableTiles(isWanted: boolean) {
  const [, setLoaded] = useState(!!SortableTiles)
  useEffect(() => {
    if (!isWanted || SortableTiles) return
    import('./section/SortableTiles').then(
      script => {
        SortableTiles = script.SortableTiles
        setLoaded(true)
      },
      () => undefined
    )
  }, [isWanted])
  return isWanted ? SortableTiles : undefined
}

/** The media of a section. They can be put in another order while none is being uploaded. */
export function GallerySectionGrid(props: GallerySectionGridProps) {
  const { id, tiles, showColumns, uploadingItems = 0, texts, onReorder } = props
  const isSortable = !!onReorder && uploadingItems === 0 && tiles.length > 1
  const Sortable = useSortableTiles(isSortable)
  if (tiles.length + uploadingItems === 0) return null
  if (Sortable && onReorder) {
    return (
      <View style={styles.section}>
        <Sortable {...props} onReorder={onReorder} />
      </View>
    )
  }

  const place = [showColumns ? styles.half : styles.whole, { height: tileHeight(showColumns) }]
  return (
    <View style={[styles.section, styles.grid]}>
      {tiles.map(tile => (
        <View key={tile.medium.id} style={place}>
          <MediaItem tile={tile} texts={texts} id={id} />
        </View>
      ))}
      {Array.from({ length: uploadingItems }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
        <View key={`uploading-${index}`} style={place}>
          <SkeletonLoader
            width="100%"
            height="100%"
            style={styles.uploading}
            testID={`test-${id}-uploading-${index}`}
          />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { marginVertical: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: GAP },
  half: { width: '48.5%' },
  whole: { width: '100%' },
  uploading: { borderRadius: 8, borderWidth: 1, borderColor: '#EFF1F5', backgroundColor: '#C1C9D2' }
})
