export const aiVideo = {
  'aivideo.title': 'AI video',
  'aivideo.download': 'Download',
  'aivideo.share': 'Share',
  'aivideo.whatsapp': 'WhatsApp',
  'aivideo.regenerate': 'Make a new video',
  'aivideo.missing': 'The video can’t be loaded. Make a new one, or try again later.',
  'aivideo.regenerate.success-toast.message': 'Your new video is being made',
  'aivideo.regenerate.unknown.title': 'Your new video may be on its way',
  'aivideo.regenerate.unknown.message': 'Please check again in a few minutes before you ask for another one.',
  'aivideo.regenerate.error-toast.title': 'No new video yet',
  'aivideo.regenerate.error-toast.message': 'The video couldn’t be made. Please try again later.',
  'common.retry': 'Retry'
} as const
