import { transient } from '@core/container/container'
import type { ReportException } from '@core/results/ObservableUseCase'
import type { AgentProfileChanges, ChangedAgentProfile, Language } from '@service/marketplace-bff/AgentProfileApi'
import { AgentProfileRepository } from '../data/AgentProfileRepository'
import type { ProfileFields } from '../data/ProfileRecord'
import { ProfileUseCase } from '../data/ProfileUseCase'

interface UpdateAnswer {
  isSuccess: true
  data: { data: ChangedAgentProfile | undefined }
}

/** Sends languages separately, as the service requires. */
@transient(AgentProfileRepository)
export class UpdateAgentProfileUseCase extends ProfileUseCase<
  [change: AgentProfileChanges, seen?: ProfileFields],
  UpdateAnswer | undefined
> {
  protected async run({ languageIds, ...fields }: AgentProfileChanges, seen?: ProfileFields) {
    const parts: AgentProfileChanges[] = []
    if (Object.keys(fields).length > 0) parts.push(fields)
    if (languageIds) parts.push({ languageIds })
    // Wait for all requests before reporting a failure. Otherwise, one could overtake the next attempt.
    const outcomes = await Promise.allSettled(parts.map(part => this.profiles.updateAgentProfile(part, seen)))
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

/** Loads all languages that agents can select. */
@transient(AgentProfileRepository)
export class GetAllLanguagesUseCase extends ProfileUseCase<[], { data: Language[] }> {
  protected run() {
    return this.profiles.getAllLanguages()
  }
}
