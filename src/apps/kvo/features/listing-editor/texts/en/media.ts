export const media = {
  // Media step
  'edit_listings.media_save_draft': 'Save',
  'edit_listings.media_next': 'Next',
  'edit_listings.media_move_failed': 'The new order couldn’t be saved. Please try again.',
  'edit_listings.media_unreadable':
    'One of the files couldn’t be opened, so nothing was added. If a file is only in the cloud, download it first.',
  'edit_listings.delete_photo': 'Delete this photo?',
  'edit_listings.delete_floor_plan': 'Delete this floor plan?',
  'edit_listings.delete_video': 'Delete this video?',
  'edit_listings.delete_virtual_tour': 'Delete this virtual tour?',
  'edit_listings.delete_for_good': 'It will be deleted right away and for good, even from a live listing.',

  // Photos and floor plans
  'edit_listings.photos_subtitle': '{count} of {limit}. Buyers see the first photo first: hold a photo to drag it.',
  'edit_listings.floor_plans_subtitle': '{count} of {limit}. Hold a floor plan to drag it.',
  'edit_listings.add_photos': 'Add photos',
  'edit_listings.add_floor_plans': 'Add floor plans',
  'edit_listings.photo_cover': 'Cover',
  'edit_listings.photo_suspended': 'Hidden',
  'edit_listings.photo_ask_for_review': 'Hidden from buyers. Ask for a review',

  // Our library of photos and floor plans for building projects
  'edit_listings.our_library_photo_title': 'Photos from our library',
  'edit_listings.our_library_photo_description': 'Photos of {title} that your listing also shows: {amount}',
  'edit_listings.manage_photos': 'Choose photos',
  'edit_listings.library_photos_hint': 'Your listing shows the photos with a tick.',
  'edit_listings.our_library_floor_plan_title': 'Floor plans from our library',
  'edit_listings.our_library_floor_plan_description':
    'Floor plans of this project that match the bedrooms and bathrooms of your listing.',
  'edit_listings.manage_floor_plans': 'Choose floor plans',
  'edit_listings.no_library_floor_plans': 'Your listing shows no floor plans from our library.',
  'edit_listings.library_floor_plans_hint': 'Your listing shows the floor plans with a tick.',
  'edit_listings.enlarge_floor_plan': 'Enlarge floor plan',
  'edit_listings.library_is_empty': 'Our library has nothing that fits this listing.',

  // Photo guidelines
  'edit_listings.photo_quality_guide_link': 'Which photos can I use?',
  'edit_listings.photo_quality_guide_title': 'Good photos bring more enquiries',
  'edit_listings.photo_quality_guide_allowed': 'Allowed',
  'edit_listings.photo_quality_guide_allowed_description': 'Bright, sharp photos of the property.',
  'edit_listings.photo_quality_guide_suspended': 'Will be hidden',
  'edit_listings.photo_quality_guide_suspended_description_1': 'Photos with text, phone numbers or watermarks.',
  'edit_listings.photo_quality_guide_suspended_description_2': 'Collages of several photos.',
  'edit_listings.photo_quality_guide_suspended_description_3':
    'Floor plans among the photos. Add them to the floor plans.',

  // Suspended photos
  'suspended_photo.header': 'Hidden photo',
  'suspended_photo.title': 'Buyers can’t see this photo',
  'suspended_photo.default_reason': 'It doesn’t follow our rules for photos.',
  media_suspension_phone: 'It shows a phone number.',
  media_suspension_watermark: 'It shows a watermark.',
  'suspended_photo.phone_and_watermark': 'It shows a phone number and a watermark.',
  'suspended_photo.seems_phone': 'It seems to show a phone number.',
  'suspended_photo.seems_watermark': 'It seems to show a watermark.',
  'suspended_photo.seems_phone_and_watermark': 'It seems to show a phone number and a watermark.',
  'suspended_photo.was_moderated': 'Our team has looked at it.',
  'suspended_photo.was_sent': 'You have asked for a review. Our team will look at the photo soon.',
  'suspended_photo.comment': 'Why should buyers see it?',
  'suspended_photo.comment_placeholder': 'Tell our team what they should know',
  'suspended_photo.send': 'Ask for a review',
  'suspended_photo.sent': 'Our team will look at the photo again.',

  // Videos and tours
  'edit_listings.videos_subtitle': 'Upload videos, or link to some on YouTube, Vimeo and others.',
  'edit_listings.virtual_tours_subtitle': 'Let buyers walk through the property.',
  'edit_listings.add_videos': 'Add a video',
  'edit_listings.add_virtual_tours': 'Add a virtual tour',
  'edit_listings.film_too_large':
    'Videos can be up to {size} MB here. For a larger one, put it on YouTube and add its link.',
  'edit_listings.modal_upload_video': 'Upload from my phone',
  'edit_listings.modal_embed_video': 'Paste the link of a video',
  'edit_listings.modal_embed_virtual_tours': 'Paste the link of a virtual tour',
  'edit_listings.embed_video_header_title': 'Add a video',
  'edit_listings.embed_virtual_tour_title': 'Add a virtual tour',
  'edit_listings.embed_video_placeholder': 'Link',
  'edit_listings.embed_video_instructions': 'From YouTube, Vimeo, TikTok, Instagram or Facebook.',
  'edit_listings.embed_video_how_to': 'Where do I find the link?',
  'edit_listings.embed_video_header_right_button': 'Add',
  'edit_listings.embed_video_failed': 'The link couldn’t be added. Please check it and try again.',
  'edit_listings.embed_video_guide_title': 'Find the link',
  'edit_listings.youtube_guide_share': 'Open the video on YouTube, and tap “Share”.',
  'edit_listings.youtube_guide_copy': 'Tap “Copy link”, come back here and paste it.',
  'edit_listings.vimeo_guide_share': 'Open the video on Vimeo, and tap “Share”.',
  'edit_listings.vimeo_guide_copy': 'Copy the link, come back here and paste it.',

  // The phone’s albums
  'edit_listing.media_gallery_albums': 'Albums',
  'edit_listing.media_gallery_is_empty': 'There’s nothing to add here.',
  'edit_listing.media_gallery_select': 'Select several',
  'edit_listing.media_gallery_multiselect_photos_title': 'Select photos',
  'edit_listing.media_gallery_multiselect_floorplans_title': 'Select floor plans',
  'edit_listing.media_gallery_multiselect_videos_title': 'Select videos',
  'edit_listing.media_gallery_multiselect_selected_title': '{amount} selected',
  'edit_listing.media_gallery_multiselect_limit_reached_photos':
    'A listing can have {limit} photos. You can add {amount} more.',
  'edit_listing.media_gallery_multiselect_limit_reached_floorplans':
    'A listing can have {limit} floor plans. You can add {amount} more.',
  'edit_listing.media_gallery_multiselect_limit_reached_videos':
    'A listing can have {limit} videos. You can add {amount} more.',
  'edit_listing.media_gallery_multiselect_limit_reached_virtual_tour':
    'A listing can have {limit} virtual tours. You can add {amount} more.',
  'edit_listing.media_gallery_multiselect_limit_reached_photos_0_uploaded': 'A listing can have {limit} photos.',
  'edit_listing.media_gallery_multiselect_limit_reached_floorplans_0_uploaded':
    'A listing can have {limit} floor plans.',
  'edit_listing.media_gallery_multiselect_limit_reached_videos_0_uploaded': 'A listing can have {limit} videos.',
  'edit_listing.media_gallery_multiselect_limit_reached_virtual_tour_0_uploaded':
    'A listing can have {limit} virtual tours.',
  'media_gallery.limited_access_title': 'Dorvelle can only see some of your photos.',
  'media_gallery.first_option_title': 'Choose more photos',
  'media_gallery.second_option_title': 'Change it in the settings',
  'common.manage': 'Manage'
} as const
