import type { GraphQLSchema } from 'graphql'
import type { Context } from 'hono'
import { undocumentedNameErrors } from './open/undocumentedNameErrors'
import type { SignedInEnv } from './service'

type Resolver = (args: never, c: Context<SignedInEnv>) => unknown

/**
 * Handles a service's GraphQL requests according to its schema. Each field of `Query` and `Mutation` has a resolver of
 * the same name, and the response contains the fields that the query selects:
 *
 *   routes.post('/graphql', graphqlService(`type Query { price(listingId: Float!): Float }`, {
 *     price: ({ listingId }: { listingId: number }, c) => c.var.world.listings.get(listingId)?.price
 *   }))
 *
 * Queries that don't match the schema get errors with status 200, as from the real services.
 */
export function graphqlService(schema: string, resolvers: Record<string, Resolver>) {
  let built: GraphQLSchema | undefined
  return async (c: Context<SignedInEnv>) => {
    // Import GraphQL only when it is needed, because few tests use it.
    const { buildSchema, graphql } = await import('graphql')
    // Don't validate the schema, because that would reject a service without any fields.
    built ??= buildSchema(schema, { assumeValid: true })
    const { query, variables, operationName } = await c.req.json()
    const nameErrors = c.var.openVariant ? await undocumentedNameErrors(built, String(query ?? ''), c.req.path) : []
    if (nameErrors.length) return c.json({ errors: nameErrors })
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
