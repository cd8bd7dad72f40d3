import { getEmbedAddress } from './getEmbedAddress'
import { iframeOf } from './iframeOf'

/** An iframe that shows a video, given a link or any platform's embed code. */
export function getEmbedVideoCode(codeOrLink: string): string | undefined {
  const address = getEmbedAddress(codeOrLink)
  return address && iframeOf(address)
}
