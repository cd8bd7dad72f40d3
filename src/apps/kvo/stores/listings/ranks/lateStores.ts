import type { LateStores } from '../../Stores'
import type { ListingIssues } from './ListingIssues'

declare module '../../Stores' {
  interface Stores {
    listingIssues: ListingIssues
  }
}

export const rankStores: LateStores = {
  listingIssues: {
    turn: 'last',
    make: ({ auth, appState, listingFeedback }) => {
      const { ListingIssues } = require('./ListingIssues') as typeof import('./ListingIssues')
      return new ListingIssues(auth, appState, listingFeedback)
    }
  }
}
