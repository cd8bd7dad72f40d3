import { numericId } from '@core/network/numericId'
import type { AgentProfileChanges } from '@service/marketplace-bff/AgentProfileApi'
import type { AgentProfileRepository } from './AgentProfileRepository'
import { idsOf, pick } from './ProfileParts'
import type { ProfileFields } from './ProfileRecord'
import { normalizeStoredSocialProfile, toStoredForm } from './storedProfile'

/**
 * The service only accepts all links together, so those unchanged since `seen` are sent with their latest values. The
 * same applies to languages.
 */
export async function updateAgentProfile(
  this: AgentProfileRepository,
  change: AgentProfileChanges,
  seen?: ProfileFields
) {
  const { languageIds, socialProfiles, ...fields } = change
  if (languageIds) {
    const send = (ids: number[]) => sendProfile.call(this, { ...change, languageIds: ids })
    return this.parts.sendList('languages', languageIds, seen && idsOf.languages(seen), send)
  }
  const own = { ...fields, ...socialProfiles }
  const read = (profile: ProfileFields) => pick(own, { ...profile, ...profile.socialProfile })
  return this.parts.send('texts', own, socialProfiles && seen && read(seen), read, newest =>
    sendProfile.call(this, {
      ...pick(fields, newest),
      ...(socialProfiles && { socialProfiles: pick(socialProfiles, newest) })
    })
  )
}

async function sendProfile(this: AgentProfileRepository, change: AgentProfileChanges) {
  const answer = await this.change(
    () => this.agentProfileApi.updateAgentProfile(change),
    (changed, stored) => {
      const { languageIds, ...sent } = change
      const { socialProfiles, languages, ...fields } = { ...sent, ...changed?.data?.data }
      if (languageIds && !languages) return undefined
      return {
        // The response may include the whole profile.
        ...toStoredForm(fields),
        ...('jobTitle' in fields && { jobTitleWasUndefined: false }),
        // Without a stored `socialProfile`, the agent's package doesn't include links.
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
  // Only the profile has the languages' names in the app's language.
  if (change.languageIds) await this.tryToRefresh()
  return answer?.data?.data
}
