import type { PropertySuggestion } from '@kvo/features/listing-creation-v3/location/PropertySuggestion'
import type { Country, PropertyGroup } from '../data/types'
import { listOf } from '../search/findSuggestions'
import { errorResponse, service } from '../service'

const groups: Record<PropertyGroup, string> = { H: 'HDB', N: 'CONDO', L: 'LANDED', C: 'COMMERCIAL' }

export const prefixSearch = service()

prefixSearch.get('/v1/:country/autocomplete', c => {
  const { query = '', limit = '25', object_type = 'PROPERTY', property_type_group_exclude } = c.req.query()
  if (object_type !== 'PROPERTY') return errorResponse(c, 400, 'INVALID_TYPE', 'Only properties can be searched for')
  const excluded = listOf(property_type_group_exclude)
  const { world } = c.var
  const found = world
    .searchProjects(c.req.param('country') as Country, query)
    .filter(({ group }) => !excluded.includes(groups[group]))
  const suggestions = found.slice(0, Number(limit)).map(({ id, name, group, street, streetNumber, postalCode }) => ({
    objectId: String(id),
    objectType: 'PROPERTY',
    displayText: name.en,
    displayDescription: `${streetNumber} ${street}, ${postalCode}`,
    propertyTypeGroup: groups[group]
  }))
  return c.json(suggestions satisfies PropertySuggestion[])
})
