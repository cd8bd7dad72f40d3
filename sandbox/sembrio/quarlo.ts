import type { Subject } from './Subject'

/** The token with which agents sign in to Quarlo's own website. */
export const quarlo: Subject = {
  schema: `
    extend type Query { quarlo: QuarloAccess }
    type QuarloAccess { token: String }`,
  Query: { quarlo: (_, c) => ({ token: `quarlo-${c.var.agent.umstId}` }) }
}
