import type { ListingManagementWebview } from '../../ListingManagementWebview'
import type { LazyStores } from '../../Stores'
import type { ListingIssues } from './ListingIssues'

declare module '../../Stores' {
  interface Stores {
    listingIssues: ListingIssues
    listingManagementWebview: ListingManagementWebview
  }
}

export const rankStores: LazyStores = {
  listingIssues: {
    make: ({ auth, appState, listingFeedback }) => {
      const { ListingIssues } = require('./ListingIssues') as typeof import('./ListingIssues')
      return new ListingIssues(auth, appState, listingFeedback)
    }
  },
  listingManagementWebview: {
    make: ({ appState, features }) => {
      const { ListingManagementWebview } =
        require('../../ListingManagementWebview') as typeof import('../../ListingManagementWebview')
      return new ListingManagementWebview(appState, features)
    }
  }
}
