import type { Context } from 'hono'
import type { SignedInEnv } from './service'

type Resolver = (variables: Record<string, never>, c: Context<SignedInEnv>) => unknown

/**
 * Answers GraphQL requests: each field at the top of a document is given by the resolver of its name, whole,
 * whatever the document selects of it. An unknown field is an error with a status of success, as in the services.
 */
export const graphql = (resolvers: Record<string, Resolver>) => async (c: Context<SignedInEnv>) => {
  const { query, variables = {} } = await c.req.json()
  const data: Record<string, unknown> = {}
  for (const { alias, name } of topFields(query)) {
    const resolve = name === '__typename' ? () => 'Query' : resolvers[name]
    if (!resolve) return c.json({ data: null, errors: [{ message: `Cannot query field "${name}"` }] })
    data[alias ?? name] = await resolve(variables, c)
  }
  return c.json({ data })
}

/** The fields of the first selection in a document. */
function topFields(document: string): { alias?: string; name: string }[] {
  const fields: { alias?: string; name: string }[] = []
  let braces = 0
  let parentheses = 0
  for (const [token] of document.replace(/#.*|"(\\.|[^"\\])*"/g, '').matchAll(/[{}()]|@?\w+(?:\s*:\s*\w+)?/g)) {
    if (token === '(') parentheses += 1
    else if (token === ')') parentheses -= 1
    else if (parentheses > 0) continue
    else if (token === '{') braces += 1
    else if (token === '}') {
      braces -= 1
      if (braces === 0) break
    } else if (braces === 1 && !token.startsWith('@')) {
      const [first = '', second] = token.split(/\s*:\s*/)
      fields.push(second ? { alias: first, name: second } : { name: first })
    }
  }
  return fields
}
