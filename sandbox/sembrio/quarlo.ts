import type { SchemaPart } from './SchemaPart'

/** GraphQL schema for the token with which agents sign in to Quarlo's website. */
export const quarlo: SchemaPart = {
  schema: `
    extend type Query { quarlo: QuarloAccess }
    type QuarloAccess { token: String }`,
  Query: { quarlo: (_, c) => ({ token: `quarlo-${c.var.agent.umstId}` }) }
}
