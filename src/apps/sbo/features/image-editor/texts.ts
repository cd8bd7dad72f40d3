export const texts = {
  add_caption: 'Add a caption',
  image_editor_dialog_message: 'Your changes to this picture will be lost.',
  image_editor_dialog_title: 'Leave without saving?',
  rotate: 'Rotate',
  save_edited_image: 'Save'
} as const
