import type { LazyStores } from '../Stores'
import type { BulkAction } from './BulkAction'
import type { ListingFeedback } from './ListingFeedback'
import type { Listings } from './Listings'

declare module '../Stores' {
  interface Stores {
    listings: Listings
    bulkAction: BulkAction
    listingFeedback: ListingFeedback
  }
}

export const listingStores: LazyStores = {
  listings: {
    make: root => new (require('./Listings') as typeof import('./Listings')).Listings(root)
  },
  bulkAction: {
    make: root => new (require('./BulkAction') as typeof import('./BulkAction')).BulkAction(root)
  },
  listingFeedback: {
    outlivesSignOut: true,
    make: ({ auth, appState }) => {
      const { ListingFeedback } = require('./ListingFeedback') as typeof import('./ListingFeedback')
      return new ListingFeedback(auth, appState)
    }
  }
}
