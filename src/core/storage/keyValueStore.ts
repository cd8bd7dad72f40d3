import { key } from '@core/container/container'
import type { KeyValueStore } from '@platform/KeyValueStore'

/** The default key-value store, encrypted at rest. */
export const keyValueStoreId = key<KeyValueStore>('keyValueStore')
