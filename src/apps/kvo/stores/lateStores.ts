import type { AdProducts } from './ad-products/AdProducts'
import type { ListingPrices } from './ad-products/ListingPrices'
import type { PromotedListingService } from './ad-products/PromotedListingService'
import type { UpsellService } from './ad-products/UpsellService'
import type { BalanceCredit } from './credits/BalanceCredit'
import type { Payments } from './credits/Payments'
import type { EmbedVideoService } from './EmbedVideoService'
import type { BulkAction } from './listings/BulkAction'
import type { ListingFeedback } from './listings/ListingFeedback'
import type { Messages } from './Messages'
import type { Outage } from './Outage'
import type { LateStores } from './Stores'

declare module './Stores' {
  interface Stores {
    messages: Messages
    outage: Outage
    embedVideoService: EmbedVideoService

    payments: Payments
    balanceCredit: BalanceCredit
    listingPrices: ListingPrices
    adProducts: AdProducts
    promotedListingService: PromotedListingService
    upsellService: UpsellService

    bulkAction: BulkAction
    listingFeedback: ListingFeedback
  }
}

/** The stores that belong to no single feature, and that no screen before the sign-in reads. */
export const lateStores: LateStores = {
  messages: {
    make: ({ appState, auth }) => {
      const { Messages } = require('./Messages') as typeof import('./Messages')
      return new Messages(appState, () => auth.data?.user.agentId)
    }
  },
  outage: {
    make: ({ appState }) => new (require('./Outage') as typeof import('./Outage')).Outage(appState)
  },
  embedVideoService: {
    make: ({ appState }) => {
      const { EmbedVideoService } = require('./EmbedVideoService') as typeof import('./EmbedVideoService')
      return new EmbedVideoService(appState)
    }
  },

  payments: {
    make: root => new (require('./credits/Payments') as typeof import('./credits/Payments')).Payments(root)
  },
  balanceCredit: {
    turn: 9,
    make: ({ auth, appState }) => {
      const { BalanceCredit } = require('./credits/BalanceCredit') as typeof import('./credits/BalanceCredit')
      return new BalanceCredit(auth, appState)
    }
  },
  listingPrices: {
    turn: 'last',
    make: ({ auth, appState, payments }) => {
      const { ListingPrices } = require('./ad-products/ListingPrices') as typeof import('./ad-products/ListingPrices')
      return new ListingPrices(auth, appState, payments)
    }
  },
  adProducts: {
    turn: 'last',
    make: ({ auth, appState, payments }) => {
      const { AdProducts } = require('./ad-products/AdProducts') as typeof import('./ad-products/AdProducts')
      return new AdProducts(auth, appState, payments)
    }
  },
  promotedListingService: {
    turn: 'last',
    make: ({ auth, appState }) => {
      const { PromotedListingService } =
        require('./ad-products/PromotedListingService') as typeof import('./ad-products/PromotedListingService')
      return new PromotedListingService(auth, appState)
    }
  },
  upsellService: {
    turn: 14,
    make: ({ auth, appState }) => {
      const { UpsellService } = require('./ad-products/UpsellService') as typeof import('./ad-products/UpsellService')
      return new UpsellService(auth, appState)
    }
  },

  bulkAction: {
    turn: 7,
    make: root => new (require('./listings/BulkAction') as typeof import('./listings/BulkAction')).BulkAction(root)
  },
  listingFeedback: {
    make: ({ auth, appState }) => {
      const { ListingFeedback } = require('./listings/ListingFeedback') as typeof import('./listings/ListingFeedback')
      return new ListingFeedback(auth, appState)
    }
  }
}
