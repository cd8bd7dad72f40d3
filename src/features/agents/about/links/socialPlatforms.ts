import type { SocialLinks } from '@core/agent-profile/AgentProfile'
import type { Glyph } from '@vimble/icon/Glyph'
import { FacebookColour } from '@vimble/icons/FacebookColour'
import { InstagramColour } from '@vimble/icons/InstagramColour'
import { Link3ChainFill } from '@vimble/icons/Link3ChainFill'
import { Link3ChainOutline } from '@vimble/icons/Link3ChainOutline'
import { LinkedinColour } from '@vimble/icons/LinkedinColour'
import { TiktokColour } from '@vimble/icons/TiktokColour'
import { YoutubeColour } from '@vimble/icons/YoutubeColour'
import type { Translate } from '../../texts/useAgentsTranslation'

export type SocialLinkKey = 'youtube' | 'instagram' | 'tiktok' | 'facebook' | 'linkedin' | 'website'

interface SocialPlatform {
  key: SocialLinkKey
  /** Field in the profile. */
  field: keyof SocialLinks
  /** Name in analytics events. */
  id: string
  icon: Glyph
  fieldIcon: Glyph
  /** Brand name, which isn't translated. Undefined for the agent's own website. */
  name?: string
}

const network = (key: Exclude<SocialLinkKey, 'website'>, id: string, name: string, icon: Glyph): SocialPlatform => ({
  key,
  field: `${key}Link`,
  id,
  icon,
  fieldIcon: icon,
  name
})

/** Platforms that agents can link to, in display order. */
export const socialPlatforms: readonly SocialPlatform[] = [
  network('youtube', 'Youtube', 'YouTube', YoutubeColour),
  network('instagram', 'Instagram', 'Instagram', InstagramColour),
  network('tiktok', 'Tiktok', 'TikTok', TiktokColour),
  network('facebook', 'Facebook', 'Facebook', FacebookColour),
  network('linkedin', 'Linkedin', 'LinkedIn', LinkedinColour),
  { key: 'website', field: 'website', id: 'link', icon: Link3ChainOutline, fieldIcon: Link3ChainFill }
]

export const platformName = (key: SocialLinkKey, t: Translate): string =>
  socialPlatforms.find(platform => platform.key === key)?.name ?? t('website')
