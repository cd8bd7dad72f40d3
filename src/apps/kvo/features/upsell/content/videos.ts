export const madiaMap: number = require('../videos/madia-map.mp4')
export const mediaZephra: number = require('../videos/media-zephra.mp4')
