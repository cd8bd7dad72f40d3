import { getEmbedAddress } from './getEmbedAddress'

/** The iframe that shows an embedded film, for a link or for any code that a platform gives out. */
export function getEmbedVideoCode(codeOrLink: string): string | undefined {
  const address = getEmbedAddress(codeOrLink)
  if (!address) return undefined
  const source = address.replaceAll('&', '&amp;').replaceAll('"', '&quot;')
  return `<iframe src="${source}" frameborder="0" allow="encrypted-media; fullscreen" allowfullscreen></iframe>`
}
