import { completeLink } from '@core/embedded-video/completeLink'
import { getEmbedAddress } from '@core/embedded-video/getEmbedAddress'
import { parseAndCheckUrl } from '@core/embedded-video/parseAndCheckUrl'
import { videoPlatforms } from '@core/embedded-video/videoPlatforms'
import type { VideoObject } from '../../../stores/listing-creation/ListingMedia'

const { youtube } = videoPlatforms
const hostname = [...youtube.hostname, ...youtube.shortLinks!.hostname]
const embeddedVideo = /\/embed\/[\w-]{11}$/

/** Returns the link in the format in which it is saved, starting with "https:". */
export const secureLink = (text: string): string => completeLink(text.trim().replace(/^http:/i, 'https:'))

/** Returns whether the link leads to a video on YouTube. */
export function isYoutubeDomain(text: string): boolean {
  const link = secureLink(text)
  return !/\s/.test(link) && parseAndCheckUrl(link, { hostname }) && embeddedVideo.test(getEmbedAddress(link) ?? '')
}

export const isMultipleUrl = (text: string): boolean => (text.match(/http/gi)?.length ?? 0) > 1

export function videoErrorOf(text: string): 'notYoutube' | 'multiple' | undefined {
  const isMultiple = isMultipleUrl(text)
  const [first = ''] = isMultiple ? text.trim().split(/\s+|(?=https?:)/i) : [text]
  if (!isYoutubeDomain(first)) return 'notYoutube'
  return isMultiple ? 'multiple' : undefined
}

/** Returns whether an invalid link prevents the step from being saved. An empty field doesn't. */
export const hasInvalidVideo = ({ videos: [video], error }: VideoObject): boolean => Boolean(error && video?.url.trim())
