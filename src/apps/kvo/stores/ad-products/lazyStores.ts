import type { LazyStores } from '../Stores'
import type { AdProductDetails } from './AdProductDetails'
import type { AdProducts } from './AdProducts'
import type { ListingPrices } from './ListingPrices'
import type { PromotedListingService } from './PromotedListingService'
import type { UpsellService } from './UpsellService'

declare module '../Stores' {
  interface Stores {
    listingPrices: ListingPrices
    adProducts: AdProducts
    adProductDetails: AdProductDetails
    promotedListingService: PromotedListingService
    upsellService: UpsellService
  }
}

export const adProductStores: LazyStores = {
  listingPrices: {
    make: root => {
      const { ListingPrices } = require('./ListingPrices') as typeof import('./ListingPrices')
      return new ListingPrices(root.auth, root.appState, root.payments, () => root.getIfCreated('listings'))
    }
  },
  adProducts: {
    make: root => {
      const { AdProducts } = require('./AdProducts') as typeof import('./AdProducts')
      return new AdProducts(root.auth, root.appState, root.payments, () => root.getIfCreated('listings'))
    }
  },
  adProductDetails: {
    make: ({ auth, appState }) => {
      const { AdProductDetails } = require('./AdProductDetails') as typeof import('./AdProductDetails')
      return new AdProductDetails(auth, appState)
    }
  },
  promotedListingService: {
    make: ({ auth, appState, features, payments }) => {
      const { PromotedListingService } =
        require('./PromotedListingService') as typeof import('./PromotedListingService')
      return new PromotedListingService(auth, appState, features, payments)
    }
  },
  upsellService: {
    make: ({ auth, appState }) => {
      const { UpsellService } = require('./UpsellService') as typeof import('./UpsellService')
      return new UpsellService(auth, appState)
    }
  }
}
