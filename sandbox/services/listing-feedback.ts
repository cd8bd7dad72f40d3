import { queryList } from '../queries'
import { service } from '../service'

export const listingFeedback = service()

/** Returns prompts about the availability of the agent's listings, filtered by type. */
listingFeedback.get('/v1/listing/prompts', c => {
  const types = queryList(c, 'types')
  const prompts = c.var.world.listingsOf(c.var.agent.id).flatMap(({ id, prompt }) => {
    const isWanted = prompt?.type && (types.length === 0 || types.includes(prompt.type))
    return isWanted ? [{ listingId: id, ...prompt }] : []
  })
  const columns = queryList(c, 'columns')
  const isRequested = ([name]: [string, unknown]) => columns.length === 0 || columns.includes(name)
  return c.json(prompts.map(prompt => Object.fromEntries(Object.entries(prompt).filter(isRequested))))
})
