import type { Context } from 'hono'

/** Returns a list from the query, in any of the usual formats: "a=1&a=2", "a[]=1&a[]=2" or "a=1,2". */
export function queryList(c: Context, name: string): string[] {
  const values = [...(c.req.queries(name) ?? []), ...(c.req.queries(`${name}[]`) ?? [])]
  return values.flatMap(value => value.split(',')).flatMap(value => value.trim() || [])
}
