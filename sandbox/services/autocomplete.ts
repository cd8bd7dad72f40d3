import type { ProjectHint } from '@service/project/ProjectApi'
import type { Country } from '../data/types'
import type { World } from '../data/World'
import { findSuggestions, listOf } from '../search/findSuggestions'
import { service } from '../service'

export const autocomplete = service()

autocomplete.get('/v2/search', c => {
  const { query = '', marketplace = '', objectType = '', limit = '20', ...others } = c.req.query()
  if (objectType === 'agency') return c.json(findAgencies(c.var.world, marketplace.slice(-2), query, Number(limit)))
  // The marketplace is a string such as "kvosg" or "sbomy".
  const country = marketplace.slice(-2) as Country
  const found = findSuggestions(c.var.world, {
    country,
    text: query,
    types: listOf(objectType.toUpperCase()),
    withoutGroups: listOf(others.propertyTypeGroupExclude),
    withoutKlangValley: others.excludeStateGroup === 'kv'
  })
  const hints = found.slice(0, Number(limit)).map(({ objectId, name, description, kind }) => ({
    id: objectId,
    displayText: name,
    displayDescription: description,
    displayType: (country === 'th' && kind.th) || kind.en
  }))
  return c.json(hints satisfies ProjectHint[])
})

function findAgencies(world: World, country: string, text: string, limit: number) {
  const wanted = text.trim().toLowerCase()
  return world.agencies
    .where(agency => agency.country === country && agency.name.toLowerCase().includes(wanted))
    .slice(0, limit)
    .map(({ id, name, licence }) => ({
      objectId: String(id),
      objectType: 'agency',
      displayText: { en: name },
      meta: { licenseId: licence }
    }))
}
