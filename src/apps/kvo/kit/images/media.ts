// Images of maps, and examples of allowed and suspended photos.

export const gmaps: number = require('./pictures/gmaps.svg')
/**
 * These numbers are handed out while the app is bundled and can change from one build to the next.
 * Use them only as image sources; don't store them or send them to a server.
 */
export const mediaCardMap: number = require('./pictures/mediaCardMap.svg')
export const mediaCardZephraContent: number = require('./pictures/mediaCardZephraContent.svg')
export const allowedMediaPhoto: number = require('./pictures/allowedMediaPhoto.svg')
export const suspendedMediaText: number = require('./pictures/suspendedMediaText.svg')
export const suspendedMediaCollage: number = require('./pictures/suspendedMediaCollage.svg')
export const suspendedMediaFloorplan: number = require('./pictures/suspendedMediaFloorplan.svg')
