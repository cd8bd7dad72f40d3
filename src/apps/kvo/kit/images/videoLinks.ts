// Illustrations that show where to copy the link to a video.

export const youtubeShare: number = require('./pictures/youtubeShare.svg')
export const youtubeCopyLink: number = require('./pictures/youtubeCopyLink.svg')
export const vimeoShare: number = require('./pictures/vimeoShare.svg')
export const vimeoCopyLink: number = require('./pictures/vimeoCopyLink.svg')
