import { getBlockQuoteUrl, getIframeUrl } from '@core/embedded-video/codes'
import { completeLink } from '@core/embedded-video/completeLink'
import { getEmbedAddress } from '@core/embedded-video/getEmbedAddress'
import { parseAndCheckUrl } from '@core/embedded-video/parseAndCheckUrl'
import { parseLink } from '@core/embedded-video/parseLink'
import { type VideoPlatformName, videoPlatforms } from '@core/embedded-video/videoPlatforms'
import type { FormatMessage } from '../../base/contexts/useLocalize'
import type { EmbedVideoService } from '../../stores/EmbedVideoService'

export const VideoPlatformEnum = {
  Youtube: 'youtube',
  Vimeo: 'vimeo',
  Tiktok: 'tiktok',
  Intagram: 'instagram',
  Facebook: 'facebook'
} as const satisfies Record<string, VideoPlatformName>

export interface EmbedValidation {
  /** `message` is empty if the link can be embedded. */
  response: { status: boolean; message: string }
  /** URL of the video to save in the listing. May be missing if the link is invalid. */
  url?: string
}

const accept = (url: string): EmbedValidation => ({ response: { status: true, message: '' }, url })
const refuse = (message: string, url?: string): EmbedValidation => ({ response: { status: false, message }, url })

/** Whether the link is an HTTPS URL with a path or a query. */
function getIsValidUrl(link: string): boolean {
  const url = parseLink(link)
  return url?.protocol === 'https:' && (url.pathname !== '/' || url.search !== '')
}

/** Checks that the pasted text contains a valid link, and returns that link with "https://". */
function isNotMalformed(pasted: string, formatMessage: FormatMessage): EmbedValidation {
  const found = getIframeUrl(pasted) || getBlockQuoteUrl(pasted) || pasted
  const link = completeLink(found.replace(/^\s*%20/, '').trim())
  return getIsValidUrl(link) ? accept(link) : refuse(formatMessage({ id: 'edit_listings.embed_video.malformed_link' }))
}

const isOn = (name: VideoPlatformName, link: string) => {
  const { hostname, shortLinks } = videoPlatforms[name]
  return parseAndCheckUrl(link, { hostname: [...hostname, ...(shortLinks?.hostname ?? [])] })
}
const isTiktokHost = (link: string) => isOn(VideoPlatformEnum.Tiktok, link)
const isYoutubeHost = (link: string) => isOn(VideoPlatformEnum.Youtube, link)

function isNotPlaylist(link: string, formatMessage: FormatMessage): EmbedValidation {
  const url = isTiktokHost(link) || isYoutubeHost(link) ? parseLink(link) : undefined
  return url && (url.pathname.includes('playlist') || url.searchParams.has('list'))
    ? refuse(formatMessage({ id: 'edit_listings.embed_video.playlist_not_supported' }), link)
    : accept(link)
}

/** Returns the embed URL of a Vimeo video, or undefined for other links. */
export const convertVimeoUrltoEmbed = (link: string): string | undefined =>
  isOn(VideoPlatformEnum.Vimeo, link) ? getEmbedAddress(link) : undefined

const isVimeoPlayer = (link: string) => parseAndCheckUrl(link, { hostname: [/^player\.vimeo\.com$/] })

function isSupported(link: string, formatMessage: FormatMessage): EmbedValidation {
  if (!getEmbedAddress(link)) return refuse(formatMessage({ id: 'edit_listings.embed_video.unsupported_platform' }))
  // Keep a player URL, because it can contain the key to a private video.
  return accept((!isVimeoPlayer(link) && convertVimeoUrltoEmbed(link)) || link)
}

const getPlatformByShortUrl = (link: string): VideoPlatformName | undefined =>
  Object.values(VideoPlatformEnum).find(name => {
    const { shortLinks } = videoPlatforms[name]
    return shortLinks && parseAndCheckUrl(link, shortLinks)
  })

type Expander = Pick<EmbedVideoService, 'expandTiktok'>

/**
 * Expands a short link. Resolves to null if it doesn't lead to a page on `platform`, and to undefined if it can't be
 * checked.
 */
async function expandUrlToEmbed(link: string, platform: VideoPlatformName, service: Expander) {
  const isReadable = videoPlatforms[platform].shortLinks?.areReadable
  if (!isReadable && platform !== VideoPlatformEnum.Tiktok) return undefined
  const full = isReadable ? (getEmbedAddress(link) ?? null) : await service.expandTiktok(link)
  if (full === undefined) return undefined
  return typeof full === 'string' && getIsValidUrl(full) && isOn(platform, full) ? full : null
}

/** Checks whether a pasted link or embed code can be shown with a listing, and returns the URL to store. */
export async function validateEmbeddedHtml(
  pasted: string,
  formatMessage: FormatMessage,
  embedVideoService: Expander
): Promise<EmbedValidation> {
  if (!pasted) return refuse('Embed Link cannnot be left empty.')
  const wellFormed = isNotMalformed(pasted, formatMessage)
  if (!wellFormed.url) return wellFormed
  const single = isNotPlaylist(wellFormed.url, formatMessage)
  if (!single.response.status) return single

  const link = wellFormed.url
  const platform = getPlatformByShortUrl(link)
  if (!platform) return isSupported(link, formatMessage)
  const full = await expandUrlToEmbed(link, platform, embedVideoService)
  // The link couldn't be checked and may be valid, so don't call it invalid.
  if (full === undefined) return refuse(formatMessage({ id: 'edit_listings.embed_video.unchecked' }))
  if (!full) return refuse(formatMessage({ id: 'edit_listings.embed_video.unsupported_platform' }))
  const expanded = isNotPlaylist(full, formatMessage)
  // Check the short link's target, too: it can be a profile, which has no player.
  return expanded.response.status ? isSupported(full, formatMessage) : expanded
}
