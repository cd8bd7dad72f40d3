export const texts = {
  clear_all_images: 'Clear all photos?',
  clear_all_images_message: 'This deselects all the photos.',
  library_auction_photo: 'Photo {number}, of an auction',
  library_photo: 'Photo {number}',
  select_photos_from_library: 'Photos of the building',
  selected_photo: 'selected'
} as const
