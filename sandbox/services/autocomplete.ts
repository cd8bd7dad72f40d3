import type { ProjectHint } from '@service/project/ProjectApi'
import type { Country } from '../data/types'
import { findSuggestions, listOf } from '../search/findSuggestions'
import { service } from '../service'

export const autocomplete = service()

autocomplete.get('/v2/search', c => {
  const { query = '', marketplace = '', objectType = '', limit = '20', ...others } = c.req.query()
  const found = findSuggestions(c.var.world, {
    // "kvosg", "sbomy"
    country: marketplace.slice(-2) as Country,
    text: query,
    types: listOf(objectType.toUpperCase()),
    withoutGroups: listOf(others.propertyTypeGroupExclude),
    withoutKlangValley: others.excludeStateGroup === 'kv'
  })
  const hints = found.slice(0, Number(limit)).map(({ objectId, name, description, kind }) => ({
    id: objectId,
    displayText: name,
    displayDescription: description,
    displayType: kind.en
  }))
  return c.json(hints satisfies ProjectHint[])
})
