import { serviceAddress, settings } from './settings'

const { address, attribution } = settings.mapTiles

export const mapTiles = {
  address: address || `${serviceAddress('map-tiles')}/{z}/{x}/{y}.png`,
  attribution: attribution || 'Dorvelle sandbox',
  /** What most services have. Nearer, a map enlarges it. */
  sharpestZoom: 19
}
