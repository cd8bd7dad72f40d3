import type { LinkPatterns } from './parseAndCheckUrl'

export type VideoPlatformName = 'youtube' | 'vimeo' | 'tiktok' | 'instagram' | 'facebook'

type LinkForm = Required<LinkPatterns>

export interface VideoPlatform extends LinkForm {
  /** Short links name the film as it is, or by a code that only the platform can read. */
  shortLinks?: LinkForm & { areReadable: boolean }
  /** A player whose address holds the film's link, under "href". */
  player?: LinkForm
  /** Where a page finds the player of the film. */
  embedAddress: (film: string, link: URL) => string
}

/** These hosts and what lies below them, never a host that merely contains their name. */
const on = (...hosts: string[]) => hosts.map(host => new RegExp(`^(?:.+\\.)?${host.replaceAll('.', '\\.')}$`, 'i'))

/** The player refuses a film that is not listed unless it gets the key of its link. */
function vimeoKeyOf({ pathname, searchParams }: URL): string | undefined {
  const key = searchParams.get('h') ?? /^\/\d+\/(\w+)\/?$/.exec(pathname)?.[1]
  return key && /^\w+$/.test(key) ? key : undefined
}

/** A path's first group is the film. Without a group, the link's "v" parameter names it. */
export const videoPlatforms: Record<VideoPlatformName, VideoPlatform> = {
  youtube: {
    hostname: on('youtube.com', 'youtube-nocookie.com'),
    pathname: [/^\/watch\/?$/, /^\/(?:embed|shorts|live|v)\/(?!videoseries)([\w-]+)/],
    shortLinks: { hostname: on('youtu.be'), pathname: [/^\/([\w-]+)/], areReadable: true },
    embedAddress: film => `https://www.youtube.com/embed/${film}`
  },
  vimeo: {
    hostname: on('vimeo.com'),
    pathname: [/^\/(?:channels\/(?:\w+\/)?|groups\/[^/]+\/videos\/|album\/\d+\/video\/|video\/)?(\d+)/],
    embedAddress(film, link) {
      const key = vimeoKeyOf(link)
      return `https://player.vimeo.com/video/${film}${key ? `?h=${key}` : ''}`
    }
  },
  tiktok: {
    hostname: on('tiktok.com'),
    pathname: [/^\/(?:@[^/]+\/video|player\/v\d+|embed(?:\/v\d+)?)\/(\d+)/],
    shortLinks: { hostname: on('tiktok.com'), pathname: [/^\/(?:t\/)?\w+\/?$/], areReadable: false },
    embedAddress: film => `https://www.tiktok.com/player/v1/${film}`
  },
  instagram: {
    hostname: on('instagram.com'),
    pathname: [/^\/(?:[\w.]+\/)?(?:p|reels?|tv)\/([\w-]+)/],
    shortLinks: { hostname: on('instagr.am'), pathname: [/^\/(?:p|reels?|tv)\/([\w-]+)/], areReadable: true },
    embedAddress: film => `https://www.instagram.com/p/${film}/embed`
  },
  facebook: {
    hostname: on('facebook.com'),
    pathname: [/^\/(?:watch\/?|video\.php)$/, /^\/(?:[^/]+\/videos\/(?:[^/]+\/)?|reel\/)(\d+)/],
    shortLinks: { hostname: on('facebook.com'), pathname: [/^\/share\/(?:[rv]\/)?\w+\/?$/], areReadable: false },
    player: { hostname: on('facebook.com'), pathname: [/^\/plugins\/video\.php$/] },
    embedAddress: film =>
      `https://www.facebook.com/plugins/video.php?href=${encodeURIComponent(`https://www.facebook.com/video.php?v=${film}`)}`
  }
}
