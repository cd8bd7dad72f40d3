import type { LinkPatterns } from './parseAndCheckUrl'

export type VideoPlatformName = 'youtube' | 'vimeo' | 'tiktok' | 'instagram' | 'facebook'

type LinkForm = Required<LinkPatterns>

export interface VideoPlatform extends LinkForm {
  /** `areReadable` means that short links contain the video's ID, not a code that only the platform can resolve. */
  shortLinks?: LinkForm & { areReadable: boolean }
  /** Recognizes URLs of the platform's embedded player, which contain the video's link in the "href" parameter. */
  player?: LinkForm
  embedAddress: (videoId: string, link: URL) => string
}

/** Matches these hosts and their subdomains, but not hosts that merely contain the name. */
const hostPatterns = (...hosts: string[]) =>
  hosts.map(host => new RegExp(`^(?:.+\\.)?${host.replaceAll('.', '\\.')}$`, 'i'))

/** Returns the key from the link to an unlisted video. Vimeo's player rejects the video without this key. */
function vimeoKeyOf({ pathname, searchParams }: URL): string | undefined {
  const key = searchParams.get('h') ?? /^\/\d+\/(\w+)\/?$/.exec(pathname)?.[1]
  return key && /^\w+$/.test(key) ? key : undefined
}

/**
 * Link patterns and players of the supported platforms. In a path pattern, the first group captures the video's ID.
 * Without a group, the ID is in the link's "v" parameter.
 */
export const videoPlatforms: Record<VideoPlatformName, VideoPlatform> = {
  youtube: {
    hostname: hostPatterns('youtube.com', 'youtube-nocookie.com'),
    pathname: [/^\/watch\/?$/, /^\/(?:embed|shorts|live|v)\/(?!videoseries)([\w-]+)/],
    shortLinks: { hostname: hostPatterns('youtu.be'), pathname: [/^\/([\w-]+)/], areReadable: true },
    embedAddress: videoId => `https://www.youtube.com/embed/${videoId}`
  },
  vimeo: {
    hostname: hostPatterns('vimeo.com'),
    pathname: [/^\/(?:channels\/(?:\w+\/)?|groups\/[^/]+\/videos\/|album\/\d+\/video\/|video\/)?(\d+)/],
    embedAddress(videoId, link) {
      const key = vimeoKeyOf(link)
      return `https://player.vimeo.com/video/${videoId}${key ? `?h=${key}` : ''}`
    }
  },
  tiktok: {
    hostname: hostPatterns('tiktok.com'),
    pathname: [/^\/(?:@[^/]+\/video|player\/v\d+|embed(?:\/v\d+)?)\/(\d+)/],
    shortLinks: { hostname: hostPatterns('tiktok.com'), pathname: [/^\/(?:t\/)?\w+\/?$/], areReadable: false },
    embedAddress: videoId => `https://www.tiktok.com/player/v1/${videoId}`
  },
  instagram: {
    hostname: hostPatterns('instagram.com', 'instagr.am'),
    pathname: [/^\/(?:(?!share\/)[\w.]+\/)?(?:p|reels?|tv)\/([\w-]+)/],
    shortLinks: {
      hostname: hostPatterns('instagram.com'),
      pathname: [/^\/share\/(?:\w+\/)?[\w-]+\/?$/],
      areReadable: false
    },
    embedAddress: videoId => `https://www.instagram.com/p/${videoId}/embed`
  },
  facebook: {
    hostname: hostPatterns('facebook.com'),
    pathname: [/^\/(?:watch\/?|video\.php)$/, /^\/(?:[^/]+\/videos\/(?:[^/]+\/)?|reel\/)(\d+)/],
    shortLinks: {
      hostname: hostPatterns('facebook.com'),
      pathname: [/^\/share\/(?:[rv]\/)?\w+\/?$/],
      areReadable: false
    },
    player: { hostname: hostPatterns('facebook.com'), pathname: [/^\/plugins\/video\.php$/] },
    embedAddress: videoId =>
      `https://www.facebook.com/plugins/video.php?href=${encodeURIComponent(`https://www.facebook.com/video.php?v=${videoId}`)}`
  }
}
