import { isValidHttpUrl } from './isValidHttpUrl'

const query = '(?:\\?.*)?$'
const whole = (pattern: string) => new RegExp(`^https://${pattern}`, 'i')

const patterns = {
  youtube: whole('(?:www\\.|m\\.)?(?:youtube\\.com|youtu\\.be)/.+[A-Za-z0-9_-]\\S*$'),
  facebook: whole(`(?:www\\.)?(?:facebook|fb)\\.com/[A-Za-z0-9_./-]+${query}`),
  instagram: whole(`(?:www\\.)?instagram\\.com/[A-Za-z0-9_./-]+${query}`),
  linkedin: whole(`(?:[a-z]{2,3}\\.)?linkedin\\.com/(?:in|company)/[A-Za-z0-9_./-]+${query}`),
  tiktok: whole(`(?:www\\.)?tiktok\\.com/@[A-Za-z0-9_.-]+${query}`),
  embedded_video: whole(
    `(?:www\\.|m\\.)?(?:vimeo\\.com[0-9/]+|vimeo\\.com/groups[A-Za-z0-9_/-]+|youtube\\.com(?:\\.[a-z]{2})?/(?:watch\\?v=|embed|v)[A-Za-z0-9_./-]+|youtu\\.be[A-Za-z0-9_./-]+)${query}`
  )
}

/** Whether a link leads to a page on this platform. For unknown platforms, any URL is valid. */
export const isValidSocialLinkUrl = (url: string, platform: string): boolean =>
  platform in patterns ? patterns[platform as keyof typeof patterns].test(url) : isValidHttpUrl(url)
