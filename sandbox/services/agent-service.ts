import { isNewLaunch, objectsOf } from '../featured-agents/objects'
import { slotRecords } from '../featured-agents/slots'
import { queryList } from '../queries'
import { findSuggestions, publicIdOf } from '../search/findSuggestions'
import { errorResponse, service } from '../service'

export const agentService = service()

/** Maps property type groups to those of featured-agent slots, where all landed houses are in the same group. */
const groups: Record<string, string> = {
  APARTMENT: 'CONDO',
  TERRACED: 'LANDED',
  SEMI: 'LANDED',
  BUNGALOW: 'LANDED'
}

/** Returns search suggestions for featured-agent slots, such as projects and stations. */
agentService.get('/v1/:country/property-specialist/prefix-search', c => {
  const { world, agent } = c.var
  const { keyword = '', limit = '25', include_new_launch, object_type = '' } = c.req.query()
  const search = keyword.trim().toLowerCase()
  if (/mrt|transit/i.test(object_type)) {
    const stations = objectsOf(world, agent.country, 'TRANSIT')
    const result = stations.flatMap(({ objectId, name }) =>
      objectId.split('/').map(code => ({ objectId, objectType: 'MRT', displayText: `${code} ${name}`, properties: {} }))
    )
    return c.json({ result: result.filter(({ displayText }) => displayText.toLowerCase().includes(search)) })
  }
  const found = findSuggestions(world, {
    country: agent.country,
    text: keyword,
    types: queryList(c, 'object_type').map(type => type.toUpperCase())
  })
  const withoutGroups = queryList(c, 'property_type_group_exclude').map(group => group.toUpperCase())
  const result = found.map(suggestion => {
    const { objectId, objectType, name, description, propertyTypeGroup } = suggestion
    const project = world.projects.get(objectId)
    return {
      objectId: publicIdOf(world, suggestion),
      objectType,
      displayText: name.en,
      displayDescription: description.en,
      isNewLaunch: Boolean(project && isNewLaunch(project)),
      properties: { propertyTypeGroup: groups[propertyTypeGroup ?? ''] ?? propertyTypeGroup }
    }
  })
  const isAllowed = ({ isNewLaunch, properties: { propertyTypeGroup } }: (typeof result)[number]) =>
    (include_new_launch === 'true' || !isNewLaunch) && !withoutGroups.includes(propertyTypeGroup ?? '')
  return c.json({ result: result.filter(isAllowed).slice(0, Number(limit)) })
})

agentService.post('/v2/:country/property-specialist/:action{createNotifications|cancelNotifications}', async c => {
  const { world, agent } = c.var
  const { notifications } = await c.req.json()
  if (!Array.isArray(notifications) || notifications.some(({ type, objectId }) => !type || !objectId)) {
    return errorResponse(c, 400, 'INVALID_REQUEST', 'The slots are missing, or have no type or ID')
  }
  const { watched } = slotRecords(world)
  for (const { type, objectId } of notifications) {
    const entry = `${agent.id} ${type} ${objectId}`
    if (c.req.param('action') === 'createNotifications') watched.add(entry)
    else watched.delete(entry)
  }
  return c.json({ status: 0 })
})
