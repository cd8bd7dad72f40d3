import type { LateStores } from '../Stores'
import type { ReferenceDataUpdator } from './ReferenceDataUpdator'

declare module '../Stores' {
  interface Stores {
    referenceDataUpdater: ReferenceDataUpdator
  }
}

export const referenceStores: LateStores = {
  referenceDataUpdater: {
    make: ({ appState }) => {
      const { ReferenceDataUpdator } = require('./ReferenceDataUpdator') as typeof import('./ReferenceDataUpdator')
      return new ReferenceDataUpdator(appState)
    }
  }
}
