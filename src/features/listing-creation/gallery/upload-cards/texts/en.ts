export const uploadCards = {
  upload_media_cards_heading: 'Add photos, videos and more',
  upload_media_cards_sub_heading: 'Listings with good photos get more enquiries.',

  upload_images_card_heading: 'Photos',
  upload_images_card_sub_heading_required: 'At least {{minUnitPhotos}} required',
  upload_images_card_sub_heading_added_singular: '{{photosAdded}} photo added',
  upload_images_card_sub_heading_added_plural: '{{photosAdded}} photos added',
  upload_images_card_sub_heading_suspended_singular: '{{photosSuspended}} photo suspended',
  upload_images_card_sub_heading_suspended_plural: '{{photosSuspended}} photos suspended',
  upload_images_card_sub_heading_named_singular: '{{photosNamed}} named',
  upload_images_card_sub_heading_named_plural: '{{photosNamed}} named',

  upload_floorplans_card_heading: 'Floor plans',
  upload_floorplans_card_sub_heading_added_singular: '{{floorplansAdded}} floor plan added',
  upload_floorplans_card_sub_heading_added_plural: '{{floorplansAdded}} floor plans added',
  upload_floorplans_card_sub_heading_suspended_singular: '{{floorplansSuspended}} floor plan suspended',
  upload_floorplans_card_sub_heading_suspended_plural: '{{floorplansSuspended}} floor plans suspended',
  upload_floorplans_card_sub_heading_available_in_library_singular: '{{floorplansAvailable}} in our library',
  upload_floorplans_card_sub_heading_available_in_library_plural: '{{floorplansAvailable}} in our library',
  upload_floorplans_card_sub_heading_unavailable_in_library: 'Show buyers the layout',

  upload_videos_card_heading: 'Videos',
  upload_videos_card_sub_heading_initial: 'Upload or link a video',
  upload_videos_card_sub_heading_added_singular: '{{videosAdded}} video added',
  upload_videos_card_sub_heading_added_plural: '{{videosAdded}} videos added',
  upload_videos_card_sub_heading_generating_ai_video_hasVideos: '(AI video on its way)',
  upload_videos_card_sub_heading_generating_ai_video_hasNoVideos: 'Your AI video is on its way',
  upload_videos_card_sub_heading_can_generate_ai_video: 'Get a free AI video of your photos',
  upload_videos_card_sub_heading_has_minimum_characters_for_ai_video: 'Add 5 photos for a free AI video',

  upload_virtual_tours_card_heading: 'Virtual tours',
  upload_virtual_tours_card_sub_heading_initial: 'Link a 360° tour',
  upload_virtual_tours_card_sub_heading_added_singular: '{{virtualToursAdded}} virtual tour added',
  upload_virtual_tours_card_sub_heading_added_plural: '{{virtualToursAdded}} virtual tours added'
}
