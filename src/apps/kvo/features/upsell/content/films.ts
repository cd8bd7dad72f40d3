export const madiaMap: number = require('../films/madia-map.mp4')
export const mediaZephra: number = require('../films/media-zephra.mp4')
