export const en = {
  'common.create_new_listing': 'Create a new listing',

  'module.title.listing-type': 'Listing type',
  'module.title.location': 'Location',
  'module.title.unit-details': 'Unit details',
  'module.title.price': 'Price',
  'module.title.description': 'Description',
  'module.title.gallery': 'Gallery',
  'module.title.preview': 'Preview',

  'module.error.message.heading': 'Something is missing',
  'module.error.message.sub_heading': 'Please check this step: {module}',
  'error.button.view_erros': 'Show me',
  'module.move_failed': 'What you entered is still here. Please try again.',

  'progress.heading': 'Your progress',
  'progress.status.complete': 'done',
  'progress.status.error': 'needs your attention',
  'progress.status.in-progress': 'not finished',
  'progress.status.incomplete': 'not finished',
  'progress.status.disabled': 'still to come',
  'progress.leave': 'Leave',

  'exit.modal.heading': 'Leave without saving?',
  'exit.modal.description': 'This listing hasn’t been saved yet. If you leave now, you’ll lose what you’ve entered.',
  'exit.modal.content': 'To keep it as a draft, cancel and choose “Save and leave”.',
  'exit.modal.doubt.heading': 'Leave this listing?',
  'exit.modal.doubt.description':
    'We can’t confirm yet whether it was saved. Check your drafts before you create it again.',
  'save_and_exit.modal.heading': 'Leave without saving?',
  'save_and_exit.modal.description':
    'You’ll lose your changes <b>since the last save</b>, and files that are still uploading.',
  'save_and_exit.modal.content': 'To keep them, cancel and choose “Save and leave” once everything is uploaded.',
  'save_and_exit.modal.cta.discord_and_exit': 'Leave anyway',

  'version_toggle.label': 'Use the previous editor for this listing',
  'version_toggle.heading': 'Go back to the previous editor?',
  'version_toggle.description': 'You’ll start over there: what you’ve entered here won’t be carried over.',
  'version_toggle.comment': 'What could be better here?',
  'version_toggle.confirm': 'Start over',

  'listing_not_found.heading': 'We can’t find this listing',
  'listing_not_found.message': 'It may have been deleted, or it belongs to another account.',
  'listing_not_found.cta.view_all': 'See all listings'
} as const
