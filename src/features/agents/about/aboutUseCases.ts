import { transient } from '@core/container/container'
import type { ReportException } from '@core/results/ObservableUseCase'
import type { AgentProfileChanges, ChangedAgentProfile, Language } from '@service/marketplace-bff/AgentProfileApi'
import { AgentProfileRepository } from '../data/AgentProfileRepository'
import type { ProfileFields } from '../data/ProfileRecord'
import { ProfileUseCase } from '../data/ProfileUseCase'

interface UpdateResult {
  isSuccess: true
  data: { data: ChangedAgentProfile | undefined }
}

/** Saves the agent's details. Languages go in a separate request, as the service requires. */
@transient(AgentProfileRepository)
export class UpdateAgentProfileUseCase extends ProfileUseCase<
  [change: AgentProfileChanges, original?: ProfileFields],
  UpdateResult | undefined
> {
  protected async run({ languageIds, ...fields }: AgentProfileChanges, original?: ProfileFields) {
    const parts: AgentProfileChanges[] = []
    if (Object.keys(fields).length > 0) parts.push(fields)
    if (languageIds) parts.push({ languageIds })
    // Wait for all requests before reporting a failure. Otherwise, a slow one could overwrite the agent's next attempt.
    const outcomes = await Promise.allSettled(parts.map(part => this.profiles.updateAgentProfile(part, original)))
    const responses = outcomes.map(outcome => {
      if (outcome.status === 'rejected') throw outcome.reason
      return outcome.value
    })
    return responses.length > 0 ? { isSuccess: true as const, data: { data: responses.at(-1) } } : undefined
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
