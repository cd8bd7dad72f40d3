import { getBlockQuoteUrl, getIframeUrl } from './codes'
import { completeLink } from './completeLink'
import { parseAndCheckUrl } from './parseAndCheckUrl'
import { parseLink } from './parseLink'
import { type VideoPlatform, videoPlatforms } from './videoPlatforms'

function filmOf(link: URL, platform: VideoPlatform): string | undefined {
  const { shortLinks } = platform
  for (const form of shortLinks?.areReadable ? [platform, shortLinks] : [platform]) {
    if (!parseAndCheckUrl(link.href, form)) continue
    const path = form.pathname.map(pattern => link.pathname.match(pattern)).find(Boolean)
    return path?.[1] ?? link.searchParams.get('v') ?? undefined
  }
  return undefined
}

/** Where the player of a link's film is found, if the link is one of a platform that we know. */
function playerOf(link: string): string | undefined {
  const url = parseLink(completeLink(link))
  if (url?.protocol !== 'https:') return undefined
  for (const platform of Object.values(videoPlatforms)) {
    const film = filmOf(url, platform)
    if (film) return platform.embedAddress(film, url)
    const inner = platform.player && parseAndCheckUrl(url.href, platform.player) && url.searchParams.get('href')
    if (inner) return playerOf(inner)
  }
  return undefined
}

/**
 * The https address under which a page shows what was embedded: the one that an iframe names, or the player of a
 * platform's film, whose link may stand alone or in a blockquote.
 */
export function getEmbedAddress(codeOrLink: string): string | undefined {
  const framed = getIframeUrl(codeOrLink)
  if (framed !== undefined) {
    const url = parseLink(completeLink(framed))
    return url?.protocol === 'https:' ? url.href : undefined
  }
  const quoted = getBlockQuoteUrl(codeOrLink)
  return playerOf(quoted ?? codeOrLink.trim())
}
