import type { WithNulls } from '@core/network/parseResponse'
import type { LocationLevel } from '@service/location/LocationApi'
import { LocationGroupFilter } from '@service/location/LocationGroupFilter'
import type { Country, PlaceLevel } from '../data/types'
import type { World } from '../data/World'
import { isInKlangValley } from '../search/klangValley'
import { errorResponse, service } from '../service'

const levels: Record<string, PlaceLevel> = {
  200: 'region',
  300: 'state',
  500: 'district',
  600: 'city',
  700: 'township'
}

export const locations = service()

locations.get('/v1/public/geo/locations/level/:code', c => {
  const isThai = c.req.header('accept-language')?.startsWith('th')
  const response = placesOfLevel(c.var.world, c.var.agent.country, c.req.param('code'), c.req.query(), isThai)
  return response ? c.json(response) : errorResponse(c, 400, 'INVALID_LEVEL', 'There is no such level')
})

export function placesOfLevel(
  world: World,
  country: Country,
  code: string,
  { parentId, group, limit = '20' }: Record<string, string>,
  isThai = false
): WithNulls<LocationLevel> | undefined {
  // In Thailand, provinces have districts instead of cities.
  const level = country === 'th' && code === '600' ? 'district' : levels[code]
  if (!level) return undefined
  const found = world.places
    .where(place => place.country === country && place.level === level)
    .filter(({ id }) => !parentId || world.placesAbove(id).some(above => above.id === parentId))
    .filter(({ id }) => !group || isInKlangValley(world, id) === (group === LocationGroupFilter.KlangValley))
  return {
    results: found.slice(0, Number(limit)).map(({ id, name }) => ({ id, name: (isThai && name.th) || name.en })),
    pageInfo: { limit: Number(limit), totalCount: found.length, nextPageCursor: null }
  }
}
