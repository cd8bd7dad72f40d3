import { MediaClass } from '../../../../base/constants/media'
import type { TextId } from '../../../../base/texts/Texts'
import type { UploadedClass } from '../mediaKinds'

type ClassTexts = Record<UploadedClass, TextId>
const { UploadedPhoto, UploadedFloorPlan, UploadedMovie, UploadedTour } = MediaClass

export const MULTISELECT_TITLE_MAP: ClassTexts = {
  [UploadedPhoto]: 'edit_listing.media_gallery_multiselect_photos_title',
  [UploadedFloorPlan]: 'edit_listing.media_gallery_multiselect_floorplans_title',
  [UploadedMovie]: 'edit_listing.media_gallery_multiselect_videos_title',
  [UploadedTour]: 'edit_listing.media_gallery_multiselect_videos_title'
}

export const LIMIT_REACHED_TITLE_MAP: ClassTexts = {
  [UploadedPhoto]: 'edit_listing.media_gallery_multiselect_limit_reached_photos',
  [UploadedFloorPlan]: 'edit_listing.media_gallery_multiselect_limit_reached_floorplans',
  [UploadedMovie]: 'edit_listing.media_gallery_multiselect_limit_reached_videos',
  [UploadedTour]: 'edit_listing.media_gallery_multiselect_limit_reached_virtual_tour'
}

/** Messages that only name the limit. Shown if the listing has no media of this class yet, or can't take more. */
export const LIMIT_REACHED_0_UPLOADED_TITLE_MAP: ClassTexts = {
  [UploadedPhoto]: 'edit_listing.media_gallery_multiselect_limit_reached_photos_0_uploaded',
  [UploadedFloorPlan]: 'edit_listing.media_gallery_multiselect_limit_reached_floorplans_0_uploaded',
  [UploadedMovie]: 'edit_listing.media_gallery_multiselect_limit_reached_videos_0_uploaded',
  [UploadedTour]: 'edit_listing.media_gallery_multiselect_limit_reached_virtual_tour_0_uploaded'
}
