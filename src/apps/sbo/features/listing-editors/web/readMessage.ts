interface PageMessage {
  /** "handleExit" or "handleRedirection". Any other action just closes the page. */
  action: string
  /** Status of the listing, such as "ACT". */
  status: string
  listingId?: string | number
  /** Where the agent wants to go, such as "lm" for the listings. */
  page: string
  url?: string
}

const recordOf = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : {}
const textOf = (value: unknown) => (typeof value === 'string' ? value : '')

function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

/** Reads a message from the web page. Missing or invalid values become empty. */
export function readMessage(text: string): PageMessage {
  const { action, payload } = recordOf(parse(text))
  const { status, listingId, page, url } = recordOf(payload)
  return {
    action: textOf(action),
    status: textOf(status),
    listingId: typeof listingId === 'string' || typeof listingId === 'number' ? listingId : undefined,
    page: textOf(page),
    url: textOf(url) || undefined
  }
}
