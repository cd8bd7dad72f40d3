import { asyncStore } from '@platform/storage/asyncStore'
import { deleteSignIn } from '../sign-in/storedSignIn'
import { KEY } from './KEY'
import { records } from './records'

/** Stores values as JSON, so that they are still there after a restart. */
export const StringifyAsyncStorage = {
  KEY,
  ...records,
  multiSet: async (pairs: readonly (readonly [key: string, value: unknown])[]): Promise<void> => {
    await Promise.all(pairs.map(([key, value]) => asyncStore.setItem(key, JSON.stringify(value))))
  },
  /** Signs the agent out on this device. */
  clearToken: deleteSignIn
}
