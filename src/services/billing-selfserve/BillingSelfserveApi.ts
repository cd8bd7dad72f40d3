import { singleton } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import type { HttpClient } from '@core/network/HttpClient'
import { path } from '@core/network/path'
import type { BuildProfile } from '@platform/build/BuildProfile'
import { brandOf, regionOf } from '../defaults'
import { billingSelfserveClientId } from './BillingSelfserveModule'

export interface Contact {
  name?: string
  email?: string
  mobile?: string
}

export interface AccountManager extends Contact {
  owner?: Contact
}

@singleton(billingSelfserveClientId, buildProfileId)
export class BillingSelfserveApi {
  constructor(
    private client: HttpClient,
    private profile: BuildProfile
  ) {}

  getAccountManager({ umstId }: { umstId: string }): Promise<AccountManager> {
    return this.client.get(path`v1/account-manager/${umstId}`, {
      query: { country: regionOf(this.profile), businessEntity: brandOf(this.profile), renewal: false }
    })
  }
}
