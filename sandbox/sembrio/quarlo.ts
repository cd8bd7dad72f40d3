import type { Subject } from './Subject'

/** Signs the agent in to Quarlo's own site. */
export const quarlo: Subject = {
  schema: `
    extend type Query { quarlo: QuarloAccess }
    type QuarloAccess { token: String }`,
  Query: { quarlo: (_, c) => ({ token: `quarlo-${c.var.agent.umstId}` }) }
}
