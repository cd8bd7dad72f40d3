import type { SocialProfile } from '@core/agent-profile/AgentProfile'
import type { Glyph } from '@vimble/icon/Glyph'
import { type SocialLinkKey, socialPlatforms } from './socialPlatforms'

export interface SocialLink {
  key: SocialLinkKey
  id: string
  icon: Glyph
  url: string
}

/** Returns the agent's links, or undefined if the agent's subscription package doesn't include links. */
export const getSocialLinks = (profile: SocialProfile | null | undefined): SocialLink[] | undefined =>
  profile
    ? socialPlatforms
        .map(({ key, id, icon, field }) => ({ key, id, icon, url: (profile[field] ?? '').trim() }))
        .filter(({ url }) => url !== '')
    : undefined
