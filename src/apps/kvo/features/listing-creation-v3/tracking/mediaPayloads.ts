import { getHasMinimumDescriptionForAiVideo } from '@feature/listing-creation/gallery/upload-cards/getCanNudgeForAiVideo'
import { MediaStatus } from '../../../base/constants/listingCodes'
import { getCanNudgeForAiVideo, getHasMinimumImagesForAiVideo } from '../gallery/uploads/aiVideoOffer'
import type { Lcv3Store } from '../store/Lcv3Store'
import { commonPayload, getPropertyTypeAndSubType, listingIdPayload, yesOrNo } from './payloadFields'

const countMedia = ({ listing }: Lcv3Store) => ({
  no_of_photos: listing.data.media.listing.length,
  no_of_videos: listing.data.media.listingVideos.length
})

export const getAiVideoTrackingCommonPayload = (store: Lcv3Store) => ({
  ...listingIdPayload(store),
  ...countMedia(store)
})

export function getGalleryEventPayload(store: Lcv3Store) {
  const { events, listing } = store
  const { media, localizedDescription } = listing.data
  const { listing: photos, listingVideos: videos, listingFloorplans, propertyFloorplans } = media
  return {
    project_photos: media.property.length,
    uploaded_photos: photos.length,
    floorplan_available: yesOrNo(propertyFloorplans.length > 0),
    floorplans_added: yesOrNo(propertyFloorplans.length + listingFloorplans.length > 0),
    // The flow has no way to request a floor plan.
    floorplan_requested: 'no',
    no_of_auto_tag_added: events.autoTaggedMedia.length,
    no_of_manual_tag_added: events.manualTagCount,
    no_of_auto_tag_edited: events.autoTagModifiedCount,
    suspended_photos: photos.filter(({ statusCode }) => statusCode !== MediaStatus.Active).length,
    suspended_appealed: events.appealedMedia.length,
    no_of_rotated: events.rotatedMedia.length,
    deleted_photos: events.deletedImagesCount,
    no_of_videos: videos.length,
    no_of_embedded_videos: videos.filter(({ embed_html }) => embed_html).length,
    ai_video_generated: yesOrNo(events.hasAiVideoGenerationIntent),
    ai_video_button_location: events.aiVideoCTALocation,
    ai_video_description_match: yesOrNo(getHasMinimumDescriptionForAiVideo(localizedDescription ?? '')),
    upload_more_photos: yesOrNo(events.needMoreImages),
    max_size_category: events.maxSizeHitSections,
    max_limit_category: events.maxLimitHitSections,
    ai_video_eligible: yesOrNo(getCanNudgeForAiVideo(store) && getHasMinimumImagesForAiVideo(photos)),
    virtual_tour: yesOrNo(media.listingVirtualTours.length > 0),
    ...commonPayload(store)
  }
}

export function getPreviewEventPayload(store: Lcv3Store) {
  const { property, location, sizes, price } = store.listing.data
  return {
    ...countMedia(store),
    property_name: property.name,
    address: [location.streetName1, location.districtText, location.postalCode].filter(Boolean).join(', '),
    bedrooms: sizes.bedrooms.value,
    bathrooms: sizes.bathrooms.value,
    area_sqft: sizes.floorArea[0]?.value ?? null,
    property_type: getPropertyTypeAndSubType(store).propertySubType?.description ?? null,
    price: price.value,
    credits: store.events.finalCharge,
    ...commonPayload(store)
  }
}
