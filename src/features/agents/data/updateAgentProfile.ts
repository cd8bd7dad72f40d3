import { numericId } from '@core/network/numericId'
import type { AgentProfileChanges } from '@service/marketplace-bff/AgentProfileApi'
import type { AgentProfileRepository } from './AgentProfileRepository'
import { idsOf, pick } from './ProfileParts'
import type { ProfileFields } from './ProfileRecord'
import { normalizeStoredSocialProfile, toStoredFields } from './storedProfile'

/**
 * Saves changes of the agent's details. The service only accepts all links together, so links that the agent hasn't
 * changed since `original` are sent with their latest values. The same applies to languages.
 */
export async function updateAgentProfile(
  this: AgentProfileRepository,
  change: AgentProfileChanges,
  original?: ProfileFields
) {
  const { languageIds, socialProfiles, ...fields } = change
  if (languageIds) {
    const send = (ids: number[]) => sendProfile.call(this, { ...change, languageIds: ids })
    return this.parts.sendList('languages', languageIds, original && idsOf.languages(original), send)
  }
  const edited = { ...fields, ...socialProfiles }
  const read = (profile: ProfileFields) => pick(edited, { ...profile, ...profile.socialProfile })
  return this.parts.send('texts', edited, socialProfiles && original && read(original), read, merged =>
    sendProfile.call(this, {
      ...pick(fields, merged),
      ...(socialProfiles && { socialProfiles: pick(socialProfiles, merged) })
    })
  )
}

async function sendProfile(this: AgentProfileRepository, change: AgentProfileChanges) {
  const response = await this.change(
    () => this.agentProfileApi.updateAgentProfile(change),
    (changed, stored) => {
      const { languageIds, ...sent } = change
      const { socialProfiles, languages, ...fields } = { ...sent, ...changed?.data?.data }
      if (languageIds && !languages) return undefined
      return {
        // Convert the fields, because the response may include the whole profile.
        ...toStoredFields(fields),
        ...('jobTitle' in fields && { jobTitleWasUndefined: false }),
        // Without a stored `socialProfile`, the agent's subscription package doesn't include links.
        ...(socialProfiles &&
          stored.socialProfile && {
            socialProfile: normalizeStoredSocialProfile({ ...stored.socialProfile, ...socialProfiles })
          }),
        ...(languages && {
          agentLanguages: languages.map(({ id, name }) => ({ languageId: numericId(id), language: name }))
        })
      }
    }
  )
  // Reload the profile, because the response doesn't have the languages' names in the app's language.
  if (change.languageIds) await this.tryToRefresh()
  return response?.data?.data
}
