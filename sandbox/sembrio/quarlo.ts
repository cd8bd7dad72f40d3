import type { SchemaPart } from './SchemaPart'

/** The token with which agents sign in to Quarlo's own website. */
export const quarlo: SchemaPart = {
  schema: `
    extend type Query { quarlo: QuarloAccess }
    type QuarloAccess { token: String }`,
  Query: { quarlo: (_, c) => ({ token: `quarlo-${c.var.agent.umstId}` }) }
}
