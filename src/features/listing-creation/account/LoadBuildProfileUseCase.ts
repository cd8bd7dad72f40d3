import { transient } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import type { BuildProfile } from '@platform/build/BuildProfile'
import { of } from 'rxjs'

@transient(buildProfileId)
export class LoadBuildProfileUseCase extends ObservableUseCase<[], BuildProfile> {
  constructor(private profile: BuildProfile) {
    super()
  }

  execute() {
    return of(success(this.profile))
  }

  onException() {}
}
