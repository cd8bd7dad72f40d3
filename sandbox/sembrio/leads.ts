import type { Subject } from './Subject'

/** Who has asked about the agent's listings. */
export const leads: Subject = {
  schema: `
    extend type Query { leadCountV2: LeadCount }
    type LeadCount { unread: Int }`,
  Query: {
    leadCountV2: (_, c) => ({ unread: c.var.world.leadsOf(c.var.agent.id).filter(({ isRead }) => !isRead).length })
  }
}
