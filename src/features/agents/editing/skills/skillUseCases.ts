import { transient } from '@core/container/container'
import type { ReportException } from '@core/results/ObservableUseCase'
import type { Skill } from '@service/marketplace-bff/AgentProfileApi'
import { AgentProfileRepository } from '../../data/AgentProfileRepository'
import { ProfileUseCase } from '../../data/ProfileUseCase'

@transient(AgentProfileRepository)
export class GetAllSkillsUseCase extends ProfileUseCase<[], { data?: Skill[] }> {
  protected run() {
    return this.profiles.fetchAllSkills()
  }
}

@transient(AgentProfileRepository)
export class UpdateSkillsUseCase extends ProfileUseCase<
  [{ skillIds: number[] }, options: readonly Skill[], original: readonly number[]],
  void
> {
  protected async run({ skillIds }: { skillIds: number[] }, options: readonly Skill[], original: readonly number[]) {
    await this.profiles.updateSkills(skillIds, options, original)
  }

  override onException(error: unknown, report: ReportException, { skillIds }: { skillIds: number[] }) {
    report(error, { skillIds })
  }
}
