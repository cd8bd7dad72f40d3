import { MediaClass } from '../../../../base/constants/media'

/** Differences between videos and virtual tours. */
export const videoKinds = {
  videos: {
    mediaClass: MediaClass.UploadedMovie,
    id: 'video',
    name: 'video',
    addId: 'add-videos-cta',
    subtitle: 'edit_listings.videos_subtitle',
    add: 'edit_listings.add_videos',
    embedRow: 'edit_listings.modal_embed_video',
    embedTitle: 'edit_listings.embed_video_header_title'
  },
  tours: {
    mediaClass: MediaClass.UploadedTour,
    id: 'virtual-tour',
    name: 'virtual_tour',
    addId: 'add-virtual-tour-cta',
    subtitle: 'edit_listings.virtual_tours_subtitle',
    add: 'edit_listings.add_virtual_tours',
    embedRow: 'edit_listings.modal_embed_virtual_tours',
    embedTitle: 'edit_listings.embed_virtual_tour_title'
  }
} as const
