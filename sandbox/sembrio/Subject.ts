import type { Context } from 'hono'
import type { SignedInEnv } from '../service'

export type SembrioContext = Context<SignedInEnv>

// Each resolver knows its own arguments and records.
// biome-ignore lint/suspicious/noExplicitAny: as above
type RootResolver = (args: any, c: SembrioContext) => unknown
// biome-ignore lint/suspicious/noExplicitAny: as above
type FieldResolver = (record: any, args: any, c: SembrioContext) => unknown

/**
 * What Sembrio's service answers about one subject. Several may extend the same type, each with resolvers for its
 * fields: a `Listing` is the record of the world itself. A field without a resolver is the record's own member.
 *
 *   export const notes: Subject = {
 *     schema: `
 *       extend type Query { notes(first: Int): [Note!]! }
 *       extend type Listing { note: Note }
 *       type Note { text: String! }`,
 *     Query: { notes: ({ first }: { first?: number }, c) => notesOf(c.var.world, c.var.agent).slice(0, first) },
 *     types: { Listing: { note: ({ note }: Listing) => note && { text: note } } }
 *   }
 */
export interface Subject {
  schema: string
  Query?: Record<string, RootResolver>
  Mutation?: Record<string, RootResolver>
  types?: Record<string, Record<string, FieldResolver>>
}

/** Refuses one field, as the service does: with a status and codes beside the message. */
export class Refusal extends Error {
  constructor(
    readonly statusCode: number,
    readonly errors: string[],
    message: string
  ) {
    super(message)
  }
}
