import { transient } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { keyValueStoreId } from '@core/storage/keyValueStore'
import { BuildProfile } from '@platform/build/BuildProfile'
import { asyncStore } from '@platform/storage/asyncStore'
import type { KeyValueStore } from '@platform/storage/KeyValueStore'
import { AppInitializer } from './AppInitializer'
import { readRecord } from './readRecord'

/**
 * Copies the tokens that the Kelvaro or Sembrio app has stored to the `AuthTokenRecord` that the shared features use.
 */
@transient(keyValueStoreId, buildProfileId)
export class MMKVInitializer extends AppInitializer {
  constructor(
    private store: KeyValueStore,
    private profile: BuildProfile
  ) {
    super()
  }

  protected async execute() {
    if (this.profile === BuildProfile.Sembrio) {
      const { auth_idt, auth_rt } = await readRecord('AuthToken')
      this.save(auth_idt, auth_rt)
      return
    }
    const { data } = await readRecord('data')
    const { accessToken, refreshToken, user } = (data ?? {}) as Record<string, unknown>
    if (this.save(accessToken, refreshToken)) {
      const own = await readRecord('auth')
      if (user && !own.data) await asyncStore.setItem('auth', JSON.stringify({ data }))
      // Delete the old record, or every start would restore its tokens.
      await asyncStore.removeItem('data')
    } else if (!new AuthTokenRecord(this.store).exist()) {
      // Earlier versions stored the shared tokens elsewhere, so restore them from Kelvaro's own record. `plainItem`
      // only finds this record right after the update, while it is unencrypted. Later, missing tokens mean that the
      // agent has signed out.
      const own = JSON.parse((await asyncStore.plainItem('auth')) ?? '{}')
      this.save(own.data?.accessToken, own.data?.refreshToken)
    }
  }

  private save(accessToken: unknown, refreshToken: unknown): boolean {
    const isPair = [accessToken, refreshToken].every(token => typeof token === 'string' && token !== '')
    const known = new AuthTokenRecord(this.store).get()
    // If the tokens are the same, keep the record: another tab may already have added the agent's ID.
    const isNew = known?.accessToken !== accessToken || known?.refreshToken !== refreshToken
    if (isPair && isNew) this.store.set('AUTH_TOKEN', JSON.stringify({ accessToken, refreshToken }))
    return isPair
  }
}
