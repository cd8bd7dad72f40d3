import { getEmbedAddress } from '@core/embedded-video/getEmbedAddress'
import { getEmbedVideoCode } from '@core/embedded-video/getEmbedVideoCode'
import type { PageSource } from '@platform/web-pages/WebPageProps'
import { Platform } from 'react-native'

const page = (body: string) =>
  `<!DOCTYPE html><html><head><meta name="viewport" content="width=device-width,initial-scale=1"><style>html,body{margin:0;height:100%;background:#000;overflow:hidden}iframe{display:block;border:0;width:100%;height:100%}</style></head><body>${body}</body></html>`

const escaped = (address: string) => address.replaceAll('&', '&amp;').replaceAll('"', '&quot;')

/** Returns an HTML page that plays the video at a YouTube embed URL. */
export const getIframeHtml = (address: string) =>
  page(
    `<iframe src="${escaped(address)}" allow="encrypted-media; fullscreen; picture-in-picture" allowfullscreen></iframe>`
  )

const isOnYoutube = (code: string) => /youtube\.com|youtu\.be/i.test(code)

/**
 * Returns the page that shows an embedded video or tour, or undefined if the code contains no HTTPS URL. Never shows
 * the pasted code itself.
 */
export function embedSource(embedHtml: string): PageSource | undefined {
  const address = getEmbedAddress(embedHtml)
  if (!address) return undefined
  if (Platform.OS === 'web') return { uri: address }
  // YouTube only plays videos on pages with a known origin.
  if (isOnYoutube(embedHtml)) return { html: getIframeHtml(address), baseUrl: 'https://www.youtube.com' }
  const code = getEmbedVideoCode(embedHtml) ?? ''
  return { html: page(code.replace('<iframe', '<iframe width="100%" height="100%"')) }
}
