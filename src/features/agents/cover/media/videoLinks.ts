import { completeLink } from '@core/embedded-video/completeLink'
import { parseLink } from '@core/embedded-video/parseLink'
import { videoPlatforms } from '@core/embedded-video/videoPlatforms'

const patterns = [
  /^(?:https?:\/\/)?(?:www\.)?(?:youtube\.com\/(?:watch\?v=|embed\/|shorts\/)|youtu\.be\/)[\w-]/,
  /^(?:https?:\/\/)?(?:www\.)?vimeo\.com\/\d/,
  /^(?:https?:\/\/)?player\.vimeo\.com\/video\/\d/,
  /^(?:https?:\/\/)?(?:(?:www|vm)\.)?tiktok\.com\/@?[\w.]/
]

/** Whether this is a link to a YouTube, Vimeo or TikTok video. An empty link is valid, too. */
export const isValidVideoUrl = (link: string): boolean => !link.trim() || patterns.some(pattern => pattern.test(link))

const withoutAutoplay = { autoplay: '0', playsinline: '1' }

/** Returns the player's URL for a linked video, without autoplay. */
export function videoURL(link: string | undefined): string {
  if (!link) return ''
  const match = (pattern: RegExp) => pattern.exec(link)?.[1]

  const youtube = match(/(?:youtube\.com\/(?:watch\?v=|embed\/|shorts\/)|youtu\.be\/)([\w-]+)/)
  if (youtube) return withParameters(`https://www.youtube.com/embed/${youtube}`, withoutAutoplay)
  const vimeo = match(/vimeo\.com\/(\d+)/)
  const url = parseLink(completeLink(link))
  if (vimeo && url) return withParameters(videoPlatforms.vimeo.embedAddress(vimeo, url), withoutAutoplay)
  const tiktok = match(/tiktok\.com\/@[^/]+\/video\/(\d+)/)
  if (tiktok) return `https://www.tiktok.com/embed/v2/${tiktok}`
  return withParameters(link, { autoplay: '0' })
}

/** Adds query parameters to a URL. Invalid URLs are returned unchanged. */
export function withParameters(link: string, parameters: Record<string, string>): string {
  const url = parseLink(link)
  if (!url) return link
  for (const [name, value] of Object.entries(parameters)) url.searchParams.set(name, value)
  return url.href
}
