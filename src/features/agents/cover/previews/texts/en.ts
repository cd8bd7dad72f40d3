export const coverPreviews = {
  cover_leave_description: 'Unsaved changes will be lost.',
  cover_not_restored: 'Your previous cover may not be back',
  cover_not_restored_message: 'Look at the cover on your profile, and delete what doesn’t belong there.',
  cover_delete_title: 'Delete your cover?',
  cover_delete_description: 'Buyers will see a plain picture in its place until you add a new one.',
  cover_delete_unconfirmed: 'We didn’t get an answer. Please delete it again to be sure.',
  deleted_successfully: 'Slideshow deleted',
  slideshow_delete: 'Delete all',
  slideshow_replace_title: 'Replace your slideshow?',
  slideshow_replace_description: 'This replaces your slideshow of {{count}} photos.',
  slideshow_replace_confirm: 'Replace',
  slide_remove: 'Remove',
  slide_add: 'Add photos',
  slide_name: 'Photo {{number}} of {{count}}',
  slide_name_refused: 'Photo {{number}} of {{count}}: refused',
  slides_not_added: 'A slideshow has up to five photos: JPG or PNG files of at most 10 MB each.',
  crop_too_large: 'This part of the photo is larger than 10 MB. Choose a smaller part.'
}
