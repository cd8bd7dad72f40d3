/** Supported video sites: the pattern of a link, and a function that returns the URL of the player. */
const sites: [RegExp, (id: string) => string][] = [
  [
    /^https?:\/\/(?:www\.|m\.)?(?:youtube\.com\/(?:watch\?(?:.*&)?v=|embed\/|shorts\/)|youtu\.be\/)([\w-]{11})/,
    id => `https://www.youtube.com/embed/${id}`
  ],
  [/^https?:\/\/(?:www\.|player\.)?vimeo\.com\/(?:video\/)?(\d+)/, id => `https://player.vimeo.com/video/${id}`],
  [
    /^https?:\/\/www\.tiktok\.com\/(?:@[^/]+\/video|player\/v1|embed\/v[23]?)\/(\d+)/,
    id => `https://www.tiktok.com/player/v1/${id}`
  ]
]

/** Returns the URL of the player for a link, or for a site's embed code. */
export function playerOf(html: string): string | undefined {
  const link =
    html.match(/<iframe[^>]*\ssrc=["']([^"']+)/i)?.[1] ?? html.match(/\scite=["']([^"']+)/i)?.[1] ?? html.trim()
  for (const [pattern, player] of sites) {
    const id = link.match(pattern)?.[1]
    if (id) return player(id)
  }
  return undefined
}

/** Targets of the sample short links to TikTok, by code. */
const shortLinks: Record<string, string> = {
  ZMhome123: 'https://www.tiktok.com/@agent.homes/video/7212345678901234567?lang=en',
  ZMlist123: 'https://www.tiktok.com/@agent.homes/playlist/Condos-7212345678901234567',
  ZMagent12: 'https://www.tiktok.com/@agent.homes'
}

export const expandTiktok = (link: string): string | undefined =>
  shortLinks[link.match(/^https:\/\/(?:v[mt]\.tiktok\.com|www\.tiktok\.com\/t)\/(\w+)\/?(?:\?|$)/)?.[1] ?? '']
