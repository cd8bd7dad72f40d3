/** Plain-text messages that web pages send to the app. */
export const WebViewMessages = { ListingManagement: 'LMP', Refresh: 'REFRESH' } as const

interface ListingCreation {
  exited?: true
  status?: string
  listingId?: string | number
  navigate?: 'LM' | 'LC'
  param?: 'UPSELL'
}

interface PageMessage {
  action?: unknown
  payload?: { status?: string; listingId?: string | number; page?: string } | null
}

const targets = new Map<string | undefined, 'LM' | 'LC'>([
  ['lmWithUpsell', 'LM'],
  ['lm', 'LM'],
  ['lcv2', 'LC']
])

/**
 * Parses a message from the web page that creates listings: whether to close the page, or which screen to open. Returns
 * an empty object for other messages.
 */
export function transformUnifiedLCPayload({ action, payload }: PageMessage): ListingCreation {
  if (action === 'handleExit') {
    return payload ? { exited: true, status: payload.status, listingId: payload.listingId } : { exited: true }
  }
  if (action !== 'handleRedirection') return {}
  const { status, page, listingId } = payload ?? {}
  const record = { status, navigate: targets.get(page) }
  return page === 'lmWithUpsell' ? { ...record, param: 'UPSELL', listingId } : record
}

/** Parses a message. Returns undefined if it isn't a JSON object. */
export function readMessage(text: string): PageMessage | undefined {
  try {
    const message: unknown = JSON.parse(text)
    return typeof message === 'object' && message ? message : undefined
  } catch {
    return undefined
  }
}
