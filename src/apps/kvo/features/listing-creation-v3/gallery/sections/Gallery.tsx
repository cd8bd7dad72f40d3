import { useState } from 'react'
import { AppActions } from '../../store/actions'
import { useLcv3Selector, useLcv3Store } from '../../store/useLcv3Store'
import { GalleryUploads } from '../uploads/GalleryUploads'
import { GalleryMenu } from './GalleryMenu'
import { ListingFloorplansSection } from './ListingFloorplansSection'
import { ListingImagesSection } from './ListingImagesSection'
import { isSuspended } from './moderation'
import { ProjectImagesSection } from './ProjectImagesSection'
import { ProjectLibrary } from './ProjectLibrary'
import { SuspendedImagesAlertRoot } from './SuspendedImagesAlertRoot'
import { ListingVideosSection, ListingVirtualToursSection } from './VideoAndTourSections'

function SuspendedImages() {
  const store = useLcv3Store()
  const { isVisible, suspendedImages } = useLcv3Selector(({ app, listing }) => ({
    isVisible: app.supendedImagesModal.isVisible,
    suspendedImages: listing.data.media.listing.filter(isSuspended).length
  }))
  return (
    <SuspendedImagesAlertRoot
      id="suspended-images"
      shouldShow={isVisible}
      onClose={() => store.appDispatch({ type: AppActions.SetGallerySuspendImagesModalVisibility, payload: false })}
      suspendedImages={suspendedImages}
    />
  )
}

/** The step for photos, videos, virtual tours and floor plans. */
export function Gallery() {
  const [isLibraryOpen, setLibraryOpen] = useState(false)
  const openLibrary = () => setLibraryOpen(true)
  return (
    <GalleryMenu>
      <GalleryUploads onOpenLibrary={openLibrary} />
      <ListingImagesSection />
      <ListingVideosSection />
      <ListingFloorplansSection openLibrary={openLibrary} />
      <ListingVirtualToursSection />
      <ProjectImagesSection />
      <ProjectLibrary shouldShow={isLibraryOpen} onClose={() => setLibraryOpen(false)} />
      <SuspendedImages />
    </GalleryMenu>
  )
}
