import { completeLink } from '@core/embedded-video/completeLink'
import { getEmbedAddress } from '@core/embedded-video/getEmbedAddress'
import { parseLink } from '@core/embedded-video/parseLink'
import type { FormatMessage } from '../../../../base/contexts/useLocalize'

/**
 * Returns the HTTPS URL to embed for a pasted text: the URL in an embed code, the player of a known video site, or the
 * link itself. Undefined for a bare domain, which can't lead to a video.
 */
function addressOf(pasted: string): string | undefined {
  const url = parseLink(getEmbedAddress(pasted) ?? completeLink(pasted.trim()))
  const isShown = url?.protocol === 'https:' && (url.pathname !== '/' || url.search !== '')
  return isShown ? url.href : undefined
}

/** Validates a pasted link or embed code. */
export function validateEmbeddedHtmlLegacy(pasted: string, formatMessage: FormatMessage) {
  const status = addressOf(pasted) !== undefined
  const id = pasted.trim() ? 'errors.invalid_url' : 'errors.empty_embed_code'
  return { status, message: status ? '' : formatMessage({ id }) }
}

/** The iframe that a listing stores for a linked video or tour. Only the URL of the pasted text is used. */
export function wrapWithIframe(pasted: string): string | undefined {
  const address = addressOf(pasted)
  return address && `<iframe src="${address}" frameborder="0" allowfullscreen></iframe>`
}
