import type { GraphQLSchema } from 'graphql'
import type { Context } from 'hono'
import { refuseOpenNames } from './open/refuseOpenNames'
import type { SignedInEnv } from './service'

type Resolver = (args: never, c: Context<SignedInEnv>) => unknown

/**
 * Answers the GraphQL documents of a service by its schema. Each field of `Query` and `Mutation` is given by the
 * resolver of its name; of what that gives, the agent gets what the document selects:
 *
 *   routes.post('/graphql', graphqlService(`type Query { price(listingId: Float!): Float }`, {
 *     price: ({ listingId }: { listingId: number }, c) => c.var.world.listings.get(listingId)?.price
 *   }))
 *
 * A document that does not fit the schema is refused with a status of success, as by the services.
 */
export function graphqlService(schema: string, resolvers: Record<string, Resolver>) {
  let built: GraphQLSchema | undefined
  return async (c: Context<SignedInEnv>) => {
    // Few tests ask for it.
    const { buildSchema, graphql } = await import('graphql')
    // A service may have no fields yet.
    built ??= buildSchema(schema, { assumeValid: true })
    const { query, variables, operationName } = await c.req.json()
    const refused = c.var.openForm ? await refuseOpenNames(built, String(query ?? ''), c.req.path) : []
    if (refused.length) return c.json({ errors: refused })
    return c.json(
      await graphql({
        schema: built,
        source: String(query ?? ''),
        rootValue: resolvers,
        contextValue: c,
        variableValues: variables,
        operationName
      })
    )
  }
}
