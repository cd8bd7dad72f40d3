import type { SocialProfile } from '@core/agent-profile/AgentProfile'
import type { Glyph } from '@vimble/icon/Glyph'
import { type SocialLinkKey, socialPlatforms } from './socialPlatforms'

export interface SocialLink {
  key: SocialLinkKey
  id: string
  icon: Glyph
  url: string
}

/** The links that the agent has given. Nothing without a record: the agent's package has no links then. */
export const getSocialLinks = (profile: SocialProfile | null | undefined): SocialLink[] | undefined =>
  profile
    ? socialPlatforms
        .map(({ key, id, icon, field }) => ({ key, id, icon, url: (profile[field] ?? '').trim() }))
        .filter(({ url }) => url !== '')
    : undefined
