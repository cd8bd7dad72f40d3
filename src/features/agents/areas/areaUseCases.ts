import { transient } from '@core/container/container'
import type { ReportException } from '@core/results/ObservableUseCase'
import { AgentProfileRepository } from '../data/AgentProfileRepository'
import { ProfileUseCase } from '../data/ProfileUseCase'

@transient(AgentProfileRepository)
export class UpdateRegionsUseCase extends ProfileUseCase<[{ regions: string[] }, original: readonly string[]], void> {
  protected async run({ regions }: { regions: string[] }, original: readonly string[]) {
    await this.profiles.updateRegions(regions, original)
  }

  override onException(error: unknown, report: ReportException, { regions }: { regions: string[] }) {
    report(error, { regions })
  }
}

@transient(AgentProfileRepository)
export class UpdateHdbEstatesUseCase extends ProfileUseCase<
  [{ hdbEstatesCodes: string[] }, original: readonly string[]],
  void
> {
  protected async run({ hdbEstatesCodes }: { hdbEstatesCodes: string[] }, original: readonly string[]) {
    await this.profiles.updateHdbEstates(hdbEstatesCodes, original)
  }

  override onException(error: unknown, report: ReportException, { hdbEstatesCodes }: { hdbEstatesCodes: string[] }) {
    report(error, { hdbEstatesCodes })
  }
}
