import { path } from '@core/network/path'
import { agentApiUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { NOOP } from '../../../base/constants/common'
import { addQuery } from '../../../base/network/encode'
import { NetworkService } from '../../../base/network/NetworkService'
import { runRequest } from '../../../base/network/runRequest'
import type { AppStore } from '../../../stores/AppStore'
import type { ProfileUpdate } from './profileUpdate'

export class UpdateProfileNetworkModule {
  constructor(private readonly stores: Pick<AppStore, 'appState' | 'auth'>) {}

  async updateAgentProfile(
    update: ProfileUpdate,
    onSuccess: () => unknown = NOOP,
    onFailure: (error: unknown) => unknown = NOOP
  ): Promise<void> {
    const { locale } = this.stores.appState
    const agentId = String(this.stores.auth.data?.user.agentId)
    await runRequest({
      send: () =>
        NetworkService.put(
          addQuery(path`/agent/${agentId}`, `region=${COUNTRY}&locale=${locale}`),
          { data: update },
          null,
          agentApiUrl(locale)
        ),
      log: 'Error while updating profile',
      onSuccess: () => onSuccess(),
      onFailure
    })
  }
}
