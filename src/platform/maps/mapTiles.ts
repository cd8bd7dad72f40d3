import { serviceAddress, settings } from '../build/settings'

const { address, attribution } = settings.mapTiles

export const mapTiles = {
  address: address || `${serviceAddress('map-tiles')}/{z}/{x}/{y}.png`,
  attribution: attribution || 'Dorvelle sandbox',
  /** The highest zoom level of most tile services. Beyond it, maps enlarge the tiles. */
  maxNativeZoom: 19
}
