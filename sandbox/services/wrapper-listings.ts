import type { Agent } from '../data/types'
import { service } from '../service'

export const wrapperListings = service()

wrapperListings.get('/v1/users/profile', c => c.json(profileOf(c.var.agent)))

function profileOf(agent: Agent) {
  const { id, umstId, account } = agent
  return {
    id,
    trackingId: umstId,
    fullName: agent.fullName,
    email: agent.email,
    mobile: agent.phone,
    account: { type: account.type, subType: account.subType },
    packageInfo: { code: agent.package.code, description: agent.package.description },
    permissions: {
      listing: {
        canEdit: true,
        permission: { categoryType: [account.residential && 'R', account.commercial && 'C'].filter(Boolean) }
      }
    },
    externalAttributes: agent.otherBrandId ? [{ listerId: agent.otherBrandId }] : []
  }
}
