/** How the sites that may be linked name a film, and where its player is. */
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

/** The address of the player for a link, or for the markup that a site gives out. */
export function playerOf(html: string): string | undefined {
  const link =
    html.match(/<iframe[^>]*\ssrc=["']([^"']+)/i)?.[1] ?? html.match(/\scite=["']([^"']+)/i)?.[1] ?? html.trim()
  for (const [pattern, player] of sites) {
    const id = link.match(pattern)?.[1]
    if (id) return player(id)
  }
  return undefined
}
