import { MediaLayout } from '../../../../kit/layout/MediaLayout'
import type { FieldProps } from '../../form/FieldProps'
import { FieldTags } from '../../rules/kinds'
import { DraggablePhotos } from './DraggablePhotos'
import { FloorplanMediaPhotos } from './FloorplanMediaPhotos'
import { PhotoLibrary } from './PhotoLibrary'

/** The media step's section for photos or floor plans. */
export function MediaPhoto({ field }: FieldProps) {
  const isImagesView = field.name === FieldTags.Photos
  return (
    <MediaLayout title={field.label ?? ''}>
      <DraggablePhotos isImagesView={isImagesView} />
      {isImagesView ? <PhotoLibrary /> : <FloorplanMediaPhotos />}
    </MediaLayout>
  )
}
