import { asyncStore } from '@platform/asyncStore'
import { endSignIn } from '../sign-in/storedSignIn'
import { KEY } from './KEY'
import { records } from './records'

/** The flavour's small persistent values, kept as JSON. */
export const StringifyAsyncStorage = {
  KEY,
  ...records,
  multiSet: async (pairs: readonly (readonly [key: string, value: unknown])[]): Promise<void> => {
    await Promise.all(pairs.map(([key, value]) => asyncStore.setItem(key, JSON.stringify(value))))
  },
  /** Signs the installation out locally. */
  clearToken: endSignIn
}
