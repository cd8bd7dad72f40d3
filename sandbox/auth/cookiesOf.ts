import type { Context } from 'hono'

/**
 * Reads the cookies that authenticate Sembrio's requests. Browsers don't let scripts set the `Cookie` header, so the
 * web app sends `X-Cookie` instead.
 */
export function cookiesOf(c: Context): Partial<Record<string, string>> {
  const text = c.req.header('x-cookie') ?? c.req.header('cookie') ?? ''
  return Object.fromEntries([...text.matchAll(/([\w-]+)=([^;]*)/g)].map(([, name, value]) => [name, value]))
}
