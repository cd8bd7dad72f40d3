import { createMMKV, type MMKV } from 'react-native-mmkv'
import type { KeyValueStore } from './KeyValueStore'

export function wrapMmkv(mmkv: MMKV): KeyValueStore {
  return {
    get: key => mmkv.getString(key),
    set: (key, value) => mmkv.set(key, value),
    remove: key => void mmkv.remove(key),
    keys: () => mmkv.getAllKeys(),
    observe(listener) {
      const subscription = mmkv.addOnValueChangedListener(key => listener(key))
      return () => subscription.remove()
    }
  }
}

/** A named store without encryption, for flags and caches. */
export const openPlainStore = (name: string): KeyValueStore => wrapMmkv(createMMKV({ id: name }))
