import type { SocialLinks } from '@core/agent-profile/AgentProfile'
import type { AgentProfileChanges } from '@service/marketplace-bff/AgentProfileApi'
import type { SelectedLanguage } from '../languages/selectedLanguagesAtom'
import { type SocialLinkKey, socialPlatforms } from '../links/socialPlatforms'

/** Empty where the agent has no such link. */
export type SocialLinkTexts = Readonly<Record<SocialLinkKey, string>>

export interface AboutDetailsValues {
  description: string
  socialLinks: SocialLinkTexts
  languages: readonly SelectedLanguage[]
}

interface Asked {
  current: AboutDetailsValues
  original: AboutDetailsValues
  profileLanguageIds: readonly number[]
  /** What was sent without an answer: it goes again, as it reads by now. */
  unanswered?: AgentProfileChanges
}

export const normalizeString = (text: string | null | undefined): string => text?.trim() ?? ''

const fingerprint = (ids: readonly number[]) => [...ids].sort((a, b) => a - b).join()

/** Only what has changed. Links go together, and languages in the order in which they were chosen. */
export function buildAboutDetailsPayload({ current, original, profileLanguageIds, unanswered = {} }: Asked) {
  const payload: AgentProfileChanges = {}
  if ('aboutYou' in unanswered || current.description !== original.description) payload.aboutYou = current.description

  const link = (values: AboutDetailsValues, key: SocialLinkKey) => normalizeString(values.socialLinks[key])
  if ('socialProfiles' in unanswered || socialPlatforms.some(({ key }) => link(current, key) !== link(original, key))) {
    payload.socialProfiles = Object.fromEntries(
      socialPlatforms.map(({ key, field }) => [field, link(current, key)])
    ) as unknown as SocialLinks
  }

  const languageIds = current.languages.map(({ id }) => id)
  if ('languageIds' in unanswered || fingerprint(languageIds) !== fingerprint(profileLanguageIds))
    payload.languageIds = languageIds

  return { payload, hasChanges: Object.keys(payload).length > 0 }
}
