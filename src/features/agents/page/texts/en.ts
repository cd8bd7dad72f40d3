export const page = {
  profile: 'Profile',
  share_profile: 'Share profile',
  link_copied: 'Profile link copied',
  share_failed: 'Your profile couldn’t be shared',
  refresh_error: 'Refresh Error',
  ok: 'Ok',
  profile_leave_description: 'Your unsaved changes to your profile will be lost.',
  content_media_guidelines_title: 'Content and media guidelines',
  guidelines_contacts_title: 'Contact details in texts',
  guidelines_contacts:
    'Buyers reach you through the buttons of your profile. Phone numbers, email addresses and web addresses in what you write are hidden behind asterisks, and so are the names of other marketplaces.',
  guidelines_photos_title: 'Photos',
  guidelines_photos: 'JPG or PNG, up to 10 MB each. A slideshow has two to five photos.',
  guidelines_videos_title: 'Videos',
  guidelines_videos: 'Up to 50 MB, or a link to YouTube, Vimeo or TikTok.',
  guidelines_documents_title: 'Documents',
  guidelines_documents: 'Posts take PDF files only.',
  guidelines_moderation_title: 'What is checked',
  guidelines_moderation:
    'Every picture and document is checked before buyers see it. Those that break the marketplace’s rules are refused: you’ll then need to choose another one.'
}
