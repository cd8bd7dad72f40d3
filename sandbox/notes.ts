import type { Context } from 'hono'
import { perWorld } from './perWorld'
import { type OpenEnv, refuse, type SignedInEnv } from './service'

/** What services were told and give back to nobody: opinions, requests to the makers. */
export const notes = perWorld((): { path: string; text: object }[] => [])

/** Answers an operation that only takes something down. */
export async function takeNote(c: Context<OpenEnv> | Context<SignedInEnv>) {
  const text: unknown = await c.req.json().catch(() => undefined)
  if (typeof text !== 'object' || text === null || Object.keys(text).length === 0) {
    return refuse(c, 400, 'INVALID_REQUEST', 'The message is empty')
  }
  notes(c.var.world).push({ path: c.req.path, text })
  return c.json({ success: true })
}
