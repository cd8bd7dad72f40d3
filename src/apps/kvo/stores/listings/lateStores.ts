import type { LateStores } from '../Stores'
import type { BulkAction } from './BulkAction'
import type { ListingFeedback } from './ListingFeedback'

declare module '../Stores' {
  interface Stores {
    bulkAction: BulkAction
    listingFeedback: ListingFeedback
  }
}

export const listingStores: LateStores = {
  bulkAction: {
    turn: 7,
    make: root => new (require('./BulkAction') as typeof import('./BulkAction')).BulkAction(root)
  },
  listingFeedback: {
    make: ({ auth, appState }) => {
      const { ListingFeedback } = require('./ListingFeedback') as typeof import('./ListingFeedback')
      return new ListingFeedback(auth, appState)
    }
  }
}
