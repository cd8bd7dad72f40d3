import { key } from '@core/container/container'
import type { KeyValueStore } from '@platform/storage/KeyValueStore'
import { openProtectedStore } from '@platform/storage/protectedStore'

/** The default key-value store, encrypted at rest. */
export const keyValueStoreId = key<KeyValueStore>('keyValueStore')

/** Opens the default store. All instances share the same values. */
export const openDefaultStore = (): KeyValueStore => openProtectedStore('default')
