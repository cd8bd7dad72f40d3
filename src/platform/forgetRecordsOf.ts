import AsyncStorage from '@react-native-async-storage/async-storage'
import { openProtectedStore, prepareProtectedStores } from './protectedStore'

/** Where features keep records under an agent's id, such as what is half written. */
const stores = ['async', 'feature.agents.feedback']

/** Removes the records that are named after an agent. */
export async function forgetRecordsOf(agentId: string): Promise<void> {
  const isTheirs = (key: string) => key.split(/[_-]/).includes(agentId)
  await prepareProtectedStores()
  for (const store of stores.map(openProtectedStore)) {
    for (const key of store.keys().filter(isTheirs)) store.remove(key)
  }
  // Earlier versions kept them in the clear.
  await AsyncStorage.multiRemove((await AsyncStorage.getAllKeys()).filter(isTheirs))
}
