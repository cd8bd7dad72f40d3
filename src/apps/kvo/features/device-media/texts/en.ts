export const en = {
  'edit_listing.media_gallery_all_albums': 'All photos and videos',
  'edit_listing.media_gallery_all_photos': 'All photos',
  'edit_listing.media_gallery_all_videos': 'All videos',
  'edit_listing.media_gallery_recent': 'Recent',
  'edit_listing.media_gallery_last_month': 'Earlier this month',
  'media_gallery.no_access_title': 'To add photos and videos, give Dorvelle access in your phone’s settings.',
  'permissions.title': 'Photos and videos',
  'permissions.message_files': 'Dorvelle needs your permission to add photos and videos to your listings.',
  'permissions.error_message_files': 'To add photos and videos, give Dorvelle access in your phone’s settings.',
  'permissions.save_first': 'Save your listing first: your phone will restart Dorvelle when you change its access.',
  'common.allow': 'Allow',
  'common.deny': 'Not now',
  'common.settings': 'Settings'
} as const
