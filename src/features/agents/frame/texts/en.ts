export const frame = {
  save: 'Save',
  saving: 'Saving …',
  saved_successfully: 'Your changes are saved',
  failed_to_save: 'Your changes weren’t saved',
  failed_to_save_offline: 'You’re offline. Connect to the internet, then save again.',
  failed_to_save_retry: 'What you entered is still here. Please save again.',
  save_unconfirmed: 'We don’t know yet if your changes are saved',
  save_unconfirmed_retry: 'The answer got lost on the way. Please save again to be sure.',
  'common.cancel': 'Cancel',
  read_more: 'read more',
  read_less: 'read less',
  section_edit: 'Edit: {{title}}',
  section_add: 'Add: {{title}}',
  section_locked: 'Not in your package: {{title}}',
  event_redirection_title: 'You’re leaving the app',
  event_redirection_description: 'This link leads to a site of somebody else. It opens in a moment.'
}
