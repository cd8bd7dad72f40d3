import { hasMouse } from '@platform/device/hasMouse'
import { AddFloorplanTileIcon } from '@vimble/drawing/AddFloorplanTileIcon'
import { AddPhotoTileIcon } from '@vimble/drawing/AddPhotoTileIcon'
import { AddVideoTileIcon } from '@vimble/drawing/AddVideoTileIcon'
import { AddVirtualTourTileIcon } from '@vimble/drawing/AddVirtualTourTileIcon'
import { useVimble } from '@vimble/packages/listing-creation'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import type { ComponentType } from 'react'
import { ScrollView, type ViewStyle } from 'react-native'
import { MediaUploadCard } from './MediaUploadCard'
import type { UploadTile, UploadTileId } from './types'

const icons: Record<UploadTileId, ComponentType> = {
  video: AddVideoTileIcon,
  photo: AddPhotoTileIcon,
  floorplan: AddFloorplanTileIcon,
  virtualTour: AddVirtualTourTileIcon
}

// Coloured band that extends past the step's padding to the edges of the screen.
const band = themedStyle(
  ({ spacing, color }: Vimble): ViewStyle => ({
    flexGrow: 0,
    marginHorizontal: -spacing('x4'),
    backgroundColor: color('fill/neutral/primary')
  })
)
const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    gap: spacing('x4'),
    paddingHorizontal: spacing('x4'),
    paddingVertical: spacing('x5')
  })
)

interface GalleryTilesViewProps {
  tiles: readonly UploadTile[]
}

/** The cards that add media, side by side. */
export function GalleryTilesView({ tiles }: GalleryTilesViewProps) {
  const vimble = useVimble()
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={hasMouse()}
      style={band(vimble)}
      contentContainerStyle={row(vimble)}
    >
      {tiles.map(({ id, ...tile }) => (
        <MediaUploadCard key={id} {...tile} icon={icons[id]} testID={`test-gallery-tile-${id}`} />
      ))}
    </ScrollView>
  )
}
