import type { Context } from 'hono'
import { createPerWorld } from './createPerWorld'
import { errorResponse, type OpenEnv, type SignedInEnv } from './service'

/** Data that services store, but never return, such as feedback and requests to add missing buildings. */
export const receivedMessages = createPerWorld((): { path: string; text: object }[] => [])

/** Handles requests that only have to be stored. */
export async function storeMessage(c: Context<OpenEnv> | Context<SignedInEnv>) {
  const text: unknown = await c.req.json().catch(() => undefined)
  if (typeof text !== 'object' || text === null || Object.keys(text).length === 0) {
    return errorResponse(c, 400, 'INVALID_REQUEST', 'The message is empty')
  }
  receivedMessages(c.var.world).push({ path: c.req.path, text })
  return c.json({ success: true })
}
