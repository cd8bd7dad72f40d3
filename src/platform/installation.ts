import { openPlainStore } from './plainStore'
import { randomHex } from './randomHex'

let id = ''

/** Creates the identifier of this installation on its first start. */
export async function ensureInstallationId(): Promise<void> {
  const store = openPlainStore('installation')
  id = store.get('id') ?? ''
  if (id) return
  id = randomHex()
  store.set('id', id)
}

/** The identifier of this installation, once `ensureInstallationId` has completed. */
export const installationId = () => id
