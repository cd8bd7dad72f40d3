import { getEmbedAddress } from './getEmbedAddress'
import { iframeOf } from './iframeOf'

/** Returns the HTML of an iframe that plays a video. Accepts a link or any platform's embed code. */
export function getEmbedVideoCode(codeOrLink: string): string | undefined {
  const address = getEmbedAddress(codeOrLink)
  return address && iframeOf(address)
}
