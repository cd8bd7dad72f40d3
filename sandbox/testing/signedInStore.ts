import '@kvo/shell/signedIn'
import { AppStore } from '@kvo/stores/AppStore'
import { prepareProtectedStores } from '@platform/protectedStore'

/** Creates the stores of the Kelvaro flavour, and signs in an agent who needs no code. */
export async function signedInStore(username = 'agent.sg@example.com'): Promise<AppStore> {
  await prepareProtectedStores()
  const store = new AppStore()
  await store.restored
  await store.auth.login({ username, password: 'Dorvelle1', grant_type: 'password' })
  return store
}
