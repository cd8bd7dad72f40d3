export const flow = {
  listing_type: 'Listing type',
  location: 'Location',
  unit_details: 'Unit details',
  price: 'Price',
  description: 'Description',
  gallery: 'Gallery',
  platform_posting: 'Platforms',
  preview: 'Preview',

  loading: 'Loading…',
  saving: 'Saving…',
  waiting_for_uploads: 'Your files are still uploading…',
  saved_in_drafts: 'Saved in your drafts',
  back: 'Back',
  next: 'Next',
  close: 'Close',
  not_now: 'Not now',

  create_new_listing: 'New listing',
  your_progress: 'Your progress',
  step_current: 'open now',
  step_done: 'done',
  step_in_error: 'needs your attention',
  step_open: 'still to come',

  missing_required_fields_title: 'Something is missing',
  missing_required_fields_description: 'Please complete the fields marked in “{{step}}”.',

  save_failed: 'Your listing was not saved',
  save_refused: 'Something in your listing was not accepted. Please check each step.',
  save_refused_step: 'Something in “{{step}}” was not accepted. Please check it and try again.',
  save_refused_headline: 'The headline was not accepted. Please change it and try again.',
  save_refused_description: 'The description was not accepted. Please change it and try again.',
  save_refused_texts: 'The headline and the description were not accepted. Please change them and try again.',
  save_unanswered_title: 'Your listing may be saved already',
  save_unanswered_description:
    'We didn’t get a clear answer. Check your drafts before you send the listing again, or you may end up with two.',
  update_unanswered_title: 'Not sure if it’s saved',
  update_unanswered_description: 'We didn’t get a clear answer. Please save your changes again later.',
  created_unread_title: 'It’s in your drafts',
  created_unread_description: 'Your listing couldn’t be loaded again, though. Please try once more.',
  save_again: 'Send again',

  exit: 'Leave',
  exit_title: 'Leave without saving?',
  exit_description: 'You have made changes that are not saved yet.',
  exit_description_unsaveable:
    'Your changes will be lost. To save them, the listing needs a headline and a description first.',
  exit_doubt_title: 'Leave this listing?',
  exit_doubt_description:
    'We don’t know yet whether it was saved. Look for it among your drafts before you write it again.',
  exit_without_saving: 'Leave',
  exit_save: 'Save and leave',
  exit_stay: 'Keep editing',

  ad_credits: 'Ad Credits',
  universal_credits: 'Universal Credits',
  credit_type_title: 'Pay for posting with',
  top_up_universal_credits: 'Top up Universal Credits',
  convert_ad_credits: 'Convert Ad Credits',
  universal_credit_heads_up_title: 'One credit for both marketplaces',
  universal_credit_heads_up_description:
    'Universal Credits post your listing on Kelvaro and Sembrio together. You pay once, from one balance.',
  universal_credit_heads_up_title_alone: 'Pay with Universal Credits?',
  universal_credit_heads_up_description_alone: 'They post your listing as Ad Credits do, from a balance of their own.',
  universal_credit_heads_up_accept: 'Use them',
  switch_unavailable: 'You can’t change credits yet',
  switch_unavailable_ac: 'Please complete “{{step}}” first.',

  editCrossListedListingModal_title: 'This listing is on {{market}}, too',
  editCrossListedListingModal_description: 'What you change here also changes on {{market}}.',
  editCrossListedListingModal_primaryButton: 'Got it'
}
