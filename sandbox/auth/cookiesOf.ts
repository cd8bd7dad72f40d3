import type { Context } from 'hono'

/** Sembrio signs requests with cookies. Browsers let no script send those, but the same text under another name. */
export function cookiesOf(c: Context): Partial<Record<string, string>> {
  const text = c.req.header('x-cookie') ?? c.req.header('cookie') ?? ''
  return Object.fromEntries([...text.matchAll(/([\w-]+)=([^;]*)/g)].map(([, name, value]) => [name, value]))
}
