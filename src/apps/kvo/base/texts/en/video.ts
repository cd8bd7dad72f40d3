/** Error messages for links to videos. */
export const video = {
  'edit_listings.embed_video.malformed_link': 'This isn’t a complete link. Copy it again from the video’s page.',
  'edit_listings.embed_video.playlist_not_supported':
    'This link leads to a playlist. Paste the link of a single video.',
  'edit_listings.embed_video.unchecked':
    'We can’t check this short link right now. Try again later, or paste the link your browser shows for the video.',
  'edit_listings.embed_video.unsupported_platform':
    'We can’t show this link. Use a link to a video on YouTube, Vimeo, TikTok, Instagram or Facebook.'
} as const
