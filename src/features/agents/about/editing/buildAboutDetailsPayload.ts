import type { SocialLinks } from '@core/agent-profile/AgentProfile'
import type { AgentProfileChanges } from '@service/marketplace-bff/AgentProfileApi'
import type { SelectedLanguage } from '../languages/selectedLanguagesAtom'
import { type SocialLinkKey, socialPlatforms } from '../links/socialPlatforms'

/** Missing links are empty strings. */
export type SocialLinkTexts = Readonly<Record<SocialLinkKey, string>>

export interface AboutDetailsValues {
  description: string
  socialLinks: SocialLinkTexts
  languages: readonly SelectedLanguage[]
}

interface PayloadInput {
  current: AboutDetailsValues
  original: AboutDetailsValues
  profileLanguageIds: readonly number[]
  /** Changes whose response was lost. They are sent again with the current values. */
  unconfirmed?: AgentProfileChanges
}

export const normalizeString = (text: string | null | undefined): string => text?.trim() ?? ''

const fingerprint = (ids: readonly number[]) => [...ids].sort((a, b) => a - b).join()

/**
 * Returns only the changed details. If one link has changed, all links are included. Languages are in the order of
 * selection.
 */
export function buildAboutDetailsPayload({ current, original, profileLanguageIds, unconfirmed = {} }: PayloadInput) {
  const payload: AgentProfileChanges = {}
  if ('aboutYou' in unconfirmed || current.description !== original.description) payload.aboutYou = current.description

  const link = (values: AboutDetailsValues, key: SocialLinkKey) => normalizeString(values.socialLinks[key])
  if (
    'socialProfiles' in unconfirmed ||
    socialPlatforms.some(({ key }) => link(current, key) !== link(original, key))
  ) {
    payload.socialProfiles = Object.fromEntries(
      socialPlatforms.map(({ key, field }) => [field, link(current, key)])
    ) as unknown as SocialLinks
  }

  const languageIds = current.languages.map(({ id }) => id)
  if ('languageIds' in unconfirmed || fingerprint(languageIds) !== fingerprint(profileLanguageIds))
    payload.languageIds = languageIds

  return { payload, hasChanges: Object.keys(payload).length > 0 }
}
