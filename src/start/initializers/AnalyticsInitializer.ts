import { transient } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import { LoadCurrentUserUseCase } from '@feature/listing-creation/account/LoadCurrentUserUseCase'
import { BuildProfile } from '@platform/build/BuildProfile'
import { analyticsClient } from '@platform/vendors/analytics'
import { AppInitializer } from './AppInitializer'

const regions: Partial<Record<BuildProfile, string>> = {
  [BuildProfile.Singapore]: 'singapore',
  [BuildProfile.Malaysia]: 'malaysia',
  [BuildProfile.Thailand]: 'thailand',
  [BuildProfile.Sembrio]: 'sembrio'
}

/** Delay in ms before reading the agent from the database. Until then, analytics uses the last known agent. */
const PAUSE = 1000

/**
 * Identifies the signed-in agent to the analytics service, once the first screen has appeared and after every change.
 */
@transient(LoadCurrentUserUseCase, buildProfileId)
export class AnalyticsInitializer extends AppInitializer {
  constructor(
    private loadCurrentUser: LoadCurrentUserUseCase,
    private profile: BuildProfile
  ) {
    super()
  }

  region(): string | undefined {
    return regions[this.profile]
  }

  protected async execute() {
    const client = analyticsClient()
    await client.userInfo.set(info => ({ ...info }))
    // The Sembrio app identifies its agents itself, by a different ID.
    if (this.profile === BuildProfile.Sembrio) return
    const identifyAgent = () =>
      this.loadCurrentUser.invoke().subscribe(result => {
        if (result.status !== 'success' || !result.data) return
        const { id, umstid } = result.data
        client.identify(umstid, { agentId: id ? Number(id) : undefined, region: this.region(), umstId: umstid })
      })
    setTimeout(identifyAgent, PAUSE)
  }
}
