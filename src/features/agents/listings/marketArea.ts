import { BuildProfile } from '@platform/build/BuildProfile'
import type { MapCamera, MapWindow } from '@platform/maps/PinMapProps'
import type { ActiveListingsQuery } from '@service/marketplace-bff/ListingsApi'

type Corners = Pick<MapWindow, 'northEast' | 'southWest'>

/** Returns the area within `reach` degrees of the centre of a map. */
function cornersAround({ latitude, longitude }: MapCamera, reach: number): Corners {
  const wrapLongitude = (degrees: number) => ((degrees + 180) % 360) - 180
  return {
    northEast: { latitude: Math.min(90, latitude + reach), longitude: wrapLongitude(longitude + reach) },
    southWest: { latitude: Math.max(-90, latitude - reach), longitude: wrapLongitude(longitude - reach) }
  }
}

export const SINGAPORE_CAMERA: MapCamera = { latitude: 1.38, longitude: 103.8, zoom: 10 }
export const SINGAPORE_BOUNDS = cornersAround(SINGAPORE_CAMERA, SINGAPORE_CAMERA.zoom / 2)

const malaysia: MapCamera = { latitude: 4.2, longitude: 109.5, zoom: 4 }
const thailand: MapCamera = { latitude: 14, longitude: 101.5, zoom: 4 }

/** The map position that shows the whole market, and an area that contains all of it. */
export const [marketCamera, marketCorners] = BuildProfile.select<[MapCamera, Corners]>({
  malaysia: [malaysia, cornersAround(malaysia, 11)],
  thailand: [thailand, cornersAround(thailand, 9)],
  default: [SINGAPORE_CAMERA, SINGAPORE_BOUNDS]
})

export const hasDistrictGroups = BuildProfile.current === BuildProfile.Singapore

type Area = Required<Pick<ActiveListingsQuery, 'sw' | 'ne' | 'zoom'>>

const toArea = ({ northEast, southWest }: Corners, zoom: number): Area => ({
  sw: `${southWest.latitude},${southWest.longitude}`,
  ne: `${northEast.latitude},${northEast.longitude}`,
  zoom
})

export const marketArea = toArea(marketCorners, marketCamera.zoom)

export const isWholeMarket = ({ sw, ne }: ActiveListingsQuery) => sw === marketArea.sw && ne === marketArea.ne

/**
 * Returns the area to query for a map. If the map shows the whole market, returns an area that also includes listings
 * just outside the window.
 */
export function areaOf(window: MapWindow, zoom = window.zoom): Area {
  // The size of one point on the screen, in degrees.
  const tolerance = 360 / 256 / 2 ** window.zoom
  const isCentredOn = (side: 'latitude' | 'longitude') =>
    Math.abs(window.center[side] - marketCamera[side]) <= tolerance
  const isMarket = window.zoom === marketCamera.zoom && isCentredOn('latitude') && isCentredOn('longitude')
  return isMarket ? marketArea : toArea(window, zoom)
}

/** Returns the map position that shows the area of a query. */
export function cameraOf({ sw = marketArea.sw, ne = marketArea.ne, zoom = marketArea.zoom }: ActiveListingsQuery) {
  if (isWholeMarket({ sw, ne })) return marketCamera
  const [south = 0, west = 0] = sw.split(',').map(Number)
  const [north = 0, east = 0] = ne.split(',').map(Number)
  return { latitude: (south + north) / 2, longitude: (west + east) / 2, zoom }
}
