export const crop = {
  crop_title: 'Crop your photo',
  crop_confirm: 'Use photo',
  crop_area: 'Photo: drag it, or move it by the arrow keys',
  crop_area_phone: 'Photo',
  crop_move_left: 'Move left',
  crop_move_right: 'Move right',
  crop_move_up: 'Move up',
  crop_move_down: 'Move down',
  crop_zoom_in: 'Zoom in',
  crop_zoom_out: 'Zoom out',
  crop_discard_title: 'Leave without cropping?',
  crop_discard_description: 'The photo stays as it was.',
  crop_unreadable: 'This file can’t be opened as a photo. Choose another one.',
  crop_failed: 'The photo couldn’t be cropped',
  crop_failed_message: 'Your device may be out of space. Free some up, then try again.'
}
