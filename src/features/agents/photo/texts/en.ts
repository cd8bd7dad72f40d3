export const photo = {
  edit_profile_photo_title: 'Your photo',
  photo_new: 'New photo',
  photo_frame: 'Frame',
  photo_crop: 'Crop',
  photo_delete: 'Delete',
  photo_delete_title: 'Delete your photo?',
  photo_delete_description: 'Buyers will see a grey figure in its place until you add a new one.',
  photo_deleted: 'Photo deleted',
  photo_unreadable: 'The photo couldn’t be loaded. Please try again.',
  edit_profile_frame_title: 'Frame your photo',
  edit_profile_frame_default_frame_title: 'None',
  edit_profile_frame_teal_frame_title: 'Teal',
  edit_profile_frame_callNow_frame_title: 'Call now',
  apply: 'Apply'
}
