import '@kvo/shell/signedIn'
import { AppStore } from '@kvo/stores/AppStore'
import { prepareProtectedStores } from '@platform/storage/protectedStore'

/** Creates the Kelvaro app's `AppStore` and signs in an agent. Only for agents without two-factor authentication. */
export async function signedInStore(username = 'agent.sg@example.com'): Promise<AppStore> {
  await prepareProtectedStores()
  const store = new AppStore()
  await store.restored
  await store.auth.login({ username, password: 'Dorvelle1', grant_type: 'password' })
  return store
}
