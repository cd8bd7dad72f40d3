import { completeLink } from './completeLink'
import { parseAndCheckUrl } from './parseAndCheckUrl'
import { parseLink } from './parseLink'
import { type VideoPlatform, videoPlatforms } from './videoPlatforms'

/** Markup writes some characters of an address in another way. */
const plain = (attribute: string) =>
  attribute
    .trim()
    .replace(/&quot;|&#0*34;/g, '"')
    .replace(/&#0*39;/g, "'")
    .replace(/&(?:amp|#0*38);/g, '&')

/** The address in the first of these attributes that an element of this kind has. */
function attributeOf(code: string, element: string, ...names: string[]): string | undefined {
  const tag = code.match(new RegExp(`<${element}\\s[^>]*`, 'i'))?.[0] ?? ''
  for (const name of names) {
    const value = tag.match(new RegExp(`\\s${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)')`, 'i'))
    if (value) return plain(value[1] ?? value[2] ?? '')
  }
  return undefined
}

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
    if (film) return platform.embedAddress(film)
  }
  return undefined
}

/**
 * The https address under which a page shows what was embedded: the one that an iframe names, or the player of a
 * platform's film, whose link may stand alone or in a blockquote.
 */
export function getEmbedAddress(codeOrLink: string): string | undefined {
  const framed = attributeOf(codeOrLink, 'iframe', 'src')
  if (framed !== undefined) {
    const url = parseLink(completeLink(framed))
    return url?.protocol === 'https:' ? url.href : undefined
  }
  const quoted = attributeOf(codeOrLink, 'blockquote', 'cite', 'data-instgrm-permalink')
  return playerOf(quoted ?? codeOrLink.trim())
}
