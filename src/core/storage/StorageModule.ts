import { NonPersistentDatabase } from '@core/database/NonPersistentDatabase'
import { ContainerModule } from 'inversify'
import { keyValueStoreId, openDefaultStore } from './keyValueStore'

/** `prepareProtectedStores` must have completed before this module is loaded. */
export const StorageModule = new ContainerModule(({ bind }) => {
  bind(keyValueStoreId).toConstantValue(openDefaultStore())
  bind(NonPersistentDatabase).toConstantValue(new NonPersistentDatabase('app'))
})
