import { HideEyeOutline } from '@vimble/icons/HideEyeOutline'
import { ShowEyeSeeRevealLookVisibleOutline } from '@vimble/icons/ShowEyeSeeRevealLookVisibleOutline'
import { useSetAtom } from 'jotai'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useTexts } from '../../texts/useTexts'
import { toggleProjectPhotoAtom } from '../actions/projectActions'
import { galleryUIAtom } from '../galleryUIAtom'
import { GallerySectionHeader } from '../views/GallerySectionHeader'
import { getIsMediaPickedFromLibrary } from '../views/media'
import type { GalleryMediaItem } from '../views/types'
import { MediaList } from './MediaList'
import { toGalleryMediaItem } from './toGalleryMediaItem'

const id = 'project-images'

/** The photos that all listings of a project share. A listing shows each of them unless the agent excludes it. */
export function ProjectImagesSection() {
  const t = useTexts()
  const photos = useAtomProperty(galleryUIAtom, 'propertyImages')
  const picked = useAtomProperty(galleryUIAtom, 'pickedProjectImages')
  const isHidden = useAtomProperty(galleryUIAtom, 'shouldHideProjectPhotosForLcv2Sbo')
  const toggle = useSetAtom(toggleProjectPhotoAtom)
  if (isHidden || photos.length === 0) return null

  const isPicked = ({ id: mediaId }: GalleryMediaItem) => getIsMediaPickedFromLibrary(mediaId, picked)
  const heading = t('gallery_section_project_photos_heading')
  return (
    <>
      <GallerySectionHeader
        id={id}
        heading={heading}
        subHeading={t('gallery_section_project_photos_sub_heading', { picked: picked.length, photos: photos.length })}
      />
      <MediaList
        id={id}
        heading={heading}
        media={photos.map(toGalleryMediaItem)}
        picked={picked}
        labelOf={medium => (isPicked(medium) ? undefined : t('media_grid_label_hidden'))}
        showColumns
        actionsOf={medium => [
          {
            id: 'option-toggle-project-photo',
            title: t(isPicked(medium) ? 'media_item_cta_exclude' : 'media_item_cta_include'),
            icon: isPicked(medium) ? HideEyeOutline : ShowEyeSeeRevealLookVisibleOutline,
            onPress: () => toggle(medium.id)
          }
        ]}
      />
    </>
  )
}
