import type { LazyStores } from '../Stores'
import type { ReferenceData } from './ReferenceData'
import type { ReferenceDataUpdator } from './ReferenceDataUpdator'

declare module '../Stores' {
  interface Stores {
    referenceData: ReferenceData
    referenceDataUpdater: ReferenceDataUpdator
  }
}

export const referenceStores: LazyStores = {
  referenceData: {
    outlivesSignOut: true,
    make: ({ appState }) => new (require('./ReferenceData') as typeof import('./ReferenceData')).ReferenceData(appState)
  },
  referenceDataUpdater: {
    outlivesSignOut: true,
    make: ({ appState }) => {
      const { ReferenceDataUpdator } = require('./ReferenceDataUpdator') as typeof import('./ReferenceDataUpdator')
      return new ReferenceDataUpdator(appState)
    }
  }
}
