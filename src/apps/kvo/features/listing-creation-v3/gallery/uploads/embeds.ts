import { completeLink } from '@core/embedded-video/completeLink'
import { getEmbedAddress } from '@core/embedded-video/getEmbedAddress'
import { parseLink } from '@core/embedded-video/parseLink'
import type { FormatMessage } from '../../../../base/contexts/useLocalize'

/**
 * The https address that shows what the agent has pasted: the one that an embed code names, the player of a film whose
 * link we know, or the link itself. A bare host shows no film.
 */
function addressOf(pasted: string): string | undefined {
  const url = parseLink(getEmbedAddress(pasted) ?? completeLink(pasted.trim()))
  const isShown = url?.protocol === 'https:' && (url.pathname !== '/' || url.search !== '')
  return isShown ? url.href : undefined
}

/** Says what is wrong with a pasted link or embed code. */
export function validateEmbeddedHtmlLegacy(pasted: string, formatMessage: FormatMessage) {
  const status = addressOf(pasted) !== undefined
  const id = pasted.trim() ? 'errors.invalid_url' : 'errors.empty_embed_code'
  return { status, message: status ? '' : formatMessage({ id }) }
}

/** The markup by which a listing keeps a film or a tour of another site: of what was pasted, the address alone. */
export function wrapWithIframe(pasted: string): string | undefined {
  const address = addressOf(pasted)
  return address && `<iframe src="${address}" frameborder="0" allowfullscreen></iframe>`
}
