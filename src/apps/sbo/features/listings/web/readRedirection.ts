import type { RedirectionPayload } from './getRedirectionConfig'

/** Reads a page's request to open a screen. Returns undefined for other messages. */
export function readRedirection(text: string): { key: string; payload: RedirectionPayload } | undefined {
  try {
    const message = JSON.parse(text)
    const { page: key, ...payload } = message?.payload ?? {}
    return message?.action === 'handleRedirection' && typeof key === 'string' ? { key, payload } : undefined
  } catch {
    return undefined
  }
}
