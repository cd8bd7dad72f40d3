import type { Specialization } from '@core/agent-profile/AgentProfile'
import { transient } from '@core/container/container'
import type { ReportException } from '@core/results/ObservableUseCase'
import { AgentProfileRepository } from '../../data/AgentProfileRepository'
import { ProfileUseCase } from '../../data/ProfileUseCase'

@transient(AgentProfileRepository)
export class GetAllSpecializationsUseCase extends ProfileUseCase<[], { data?: Specialization[] }> {
  protected run() {
    return this.profiles.getAllSpecializations()
  }
}

@transient(AgentProfileRepository)
export class UpdateSpecializationsUseCase extends ProfileUseCase<
  [{ specializationIds: number[] }, options: readonly Specialization[], original: readonly number[]],
  void
> {
  protected async run(
    { specializationIds }: { specializationIds: number[] },
    options: readonly Specialization[],
    original: readonly number[]
  ) {
    await this.profiles.updateSpecializations(specializationIds, options, original)
  }

  override onException(
    error: unknown,
    report: ReportException,
    { specializationIds }: { specializationIds: number[] }
  ) {
    report(error, { specializationIds })
  }
}
