import { getEmbedAddress } from './getEmbedAddress'
import { iframeOf } from './iframeOf'

/** The iframe that shows an embedded film, for a link or for any code that a platform gives out. */
export function getEmbedVideoCode(codeOrLink: string): string | undefined {
  const address = getEmbedAddress(codeOrLink)
  return address && iframeOf(address)
}
