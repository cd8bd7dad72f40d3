/** Linked videos. */
export const video = {
  'edit_listings.embed_video.malformed_link': 'This isn’t a complete link. Copy it again from the page of the video.',
  'edit_listings.embed_video.playlist_not_supported':
    'This link leads to a playlist. Paste the link of a single video.',
  'edit_listings.embed_video.unchecked':
    'We can’t check this short link now. Try again later, or paste the link that your browser shows for the video.',
  'edit_listings.embed_video.unsupported_platform':
    'We can’t show this link. Use one of a video on YouTube, Vimeo, TikTok, Instagram or Facebook.'
} as const
