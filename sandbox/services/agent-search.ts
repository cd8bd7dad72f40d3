import { service } from '../service'

export const agentSearch = service()

agentSearch.get('/v1/search/agent/public', c => {
  const { world, agent: currentAgent } = c.var
  const { name = '', agency_name = '', page = '1', limit = '20' } = c.req.query()
  const has = (text: string | undefined, search: string) =>
    text?.toLowerCase().includes(search.trim().toLowerCase()) ?? false
  const docs = world.agents
    .where(({ market, roles }) => market === currentAgent.market && roles.includes('AGENT'))
    .map(({ id, fullName, agencyId, licence }) => {
      return { agentId: id, agentName: fullName, agencyName: world.agencies.get(agencyId)?.name, licenseNo: licence }
    })
    .filter(({ agentName, agencyName }) => has(agentName, name) || has(agencyName, agency_name))
  const first = (Number(page) - 1) * Number(limit)
  return c.json({ docs: docs.slice(first, first + Number(limit)), total: docs.length })
})
