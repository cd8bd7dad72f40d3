import { getBlockQuoteUrl, getIframeUrl } from './codes'
import { completeLink } from './completeLink'
import { parseAndCheckUrl } from './parseAndCheckUrl'
import { parseLink } from './parseLink'
import { type VideoPlatform, videoPlatforms } from './videoPlatforms'

function videoIdOf(link: URL, platform: VideoPlatform): string | undefined {
  const { shortLinks } = platform
  for (const form of shortLinks?.areReadable ? [platform, shortLinks] : [platform]) {
    if (!parseAndCheckUrl(link.href, form)) continue
    const path = form.pathname.map(pattern => link.pathname.match(pattern)).find(Boolean)
    return path?.[1] ?? link.searchParams.get('v') ?? undefined
  }
  return undefined
}

/** Returns the URL of the platform's player for a link to a video, if the platform is supported. */
function playerAddressOf(link: string): string | undefined {
  const url = parseLink(completeLink(link))
  if (url?.protocol !== 'https:') return undefined
  for (const platform of Object.values(videoPlatforms)) {
    const videoId = videoIdOf(url, platform)
    if (videoId) return platform.embedAddress(videoId, url)
    const embeddedLink = platform.player && parseAndCheckUrl(url.href, platform.player) && url.searchParams.get('href')
    if (embeddedLink) return playerAddressOf(embeddedLink)
  }
  return undefined
}

/** Returns the https URL of an embedded video's player. Accepts an iframe, a blockquote or a link. */
export function getEmbedAddress(codeOrLink: string): string | undefined {
  const iframeUrl = getIframeUrl(codeOrLink)
  if (iframeUrl !== undefined) {
    const url = parseLink(completeLink(iframeUrl))
    return url?.protocol === 'https:' ? url.href : undefined
  }
  const blockQuoteUrl = getBlockQuoteUrl(codeOrLink)
  return playerAddressOf(blockQuoteUrl ?? codeOrLink.trim())
}
