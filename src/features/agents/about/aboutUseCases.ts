import type { SocialLinks, SocialProfile } from '@core/agent-profile/AgentProfile'
import { transient } from '@core/container/container'
import type { ReportException } from '@core/results/ObservableUseCase'
import type { AgentProfileChanges, ChangedAgentProfile, Language } from '@service/marketplace-bff/AgentProfileApi'
import { AgentProfileRepository } from '../data/AgentProfileRepository'
import { beforeSending } from '../data/beforeSending'
import type { ProfileFields } from '../data/ProfileRecord'
import { ProfileUseCase } from '../data/ProfileUseCase'
import { withOthersChanges } from '../parts/selection/choiceAtom'

interface UpdateAnswer {
  isSuccess: true
  data: { data: ChangedAgentProfile | undefined }
}

/**
 * Changes plain fields of the profile. The service takes languages in a request of their own, and languages as well as
 * links only together: those that still are as in `seen` are sent as they are by now.
 */
@transient(AgentProfileRepository)
export class UpdateAgentProfileUseCase extends ProfileUseCase<
  [change: AgentProfileChanges, seen?: ProfileFields],
  UpdateAnswer | undefined
> {
  protected async run({ languageIds, ...fields }: AgentProfileChanges, seen?: ProfileFields) {
    if (seen && (fields.socialProfiles || languageIds)) {
      const present = await beforeSending(() => this.profiles.fetchAgentProfile())
      if (fields.socialProfiles && seen.socialProfile) {
        fields.socialProfiles = newest(fields.socialProfiles, seen.socialProfile, present.socialProfile ?? {})
      }
      languageIds &&= withOthersChanges(languageIds, idsOf(seen) ?? [], idsOf(present))
    }
    const parts: AgentProfileChanges[] = []
    if (Object.keys(fields).length > 0) parts.push(fields)
    if (languageIds) parts.push({ languageIds })
    // None is left on its way when the agent hears of a failure: it could overtake the next attempt.
    const outcomes = await Promise.allSettled(parts.map(part => this.profiles.updateAgentProfile(part)))
    const answers = outcomes.map(outcome => {
      if (outcome.status === 'rejected') throw outcome.reason
      return outcome.value
    })
    return answers.length > 0 ? { isSuccess: true as const, data: { data: answers.at(-1) } } : undefined
  }

  override onException(error: unknown, report: ReportException, change: AgentProfileChanges) {
    report(error, { data: change })
  }
}

const idsOf = ({ agentLanguages }: ProfileFields) => agentLanguages?.map(({ languageId }) => languageId)

const newest = (links: SocialLinks, seen: SocialProfile, present: SocialProfile): SocialLinks =>
  Object.fromEntries(
    Object.entries(links).map(([name, link]) => {
      const field = name as keyof SocialLinks
      return [field, link === (seen[field] ?? '').trim() ? (present[field] ?? '') : link]
    })
  ) as unknown as SocialLinks

/** Every language that agents can say they speak. */
@transient(AgentProfileRepository)
export class GetAllLanguagesUseCase extends ProfileUseCase<[], { data: Language[] }> {
  protected run() {
    return this.profiles.getAllLanguages()
  }
}
