import { transient } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import type { BuildProfile } from '@platform/build/BuildProfile'
import { brandOf } from '@service/defaults'
import { QuarloEntitlementsApi } from '@service/quarlo/QuarloEntitlementsApi'
import { defer, map } from 'rxjs'

/** Loads whether an agent may use Quarlo, which shows property sales in Malaysia. */
@transient(QuarloEntitlementsApi, buildProfileId)
export class FetchQuarloAccessUseCase extends ObservableUseCase<[agentId: string], boolean> {
  constructor(
    private entitlements: QuarloEntitlementsApi,
    private profile: BuildProfile
  ) {
    super()
  }

  execute(agentId: string) {
    const params = { agentId, brand: brandOf(this.profile) }
    return defer(() => this.entitlements.getEntitlements(params)).pipe(
      map(({ canAccessQuarlo }) => success(canAccessQuarlo !== false))
    )
  }

  /** Don't report failures: if the request fails, the agent just can't open Quarlo. */
  onException() {}
}
