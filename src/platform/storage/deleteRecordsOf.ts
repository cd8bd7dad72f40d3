import AsyncStorage from '@react-native-async-storage/async-storage'
import { openProtectedStore, prepareProtectedStores } from './protectedStore'

/** Stores that contain agents' data by agent ID, such as drafts. */
const stores = ['async', 'feature.agents.feedback']

/** Deletes the records whose key contains the agent's ID. */
export async function deleteRecordsOf(agentId: string): Promise<void> {
  const isTheirs = (key: string) => key.split(/[_-]/).includes(agentId)
  await prepareProtectedStores()
  for (const store of stores.map(openProtectedStore)) {
    for (const key of store.keys().filter(isTheirs)) store.remove(key)
  }
  // Earlier versions stored these records unencrypted.
  await AsyncStorage.multiRemove((await AsyncStorage.getAllKeys()).filter(isTheirs))
}
