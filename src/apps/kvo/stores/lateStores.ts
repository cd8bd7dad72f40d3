import { adProductStores } from './ad-products/lateStores'
import { creditStores } from './credits/lateStores'
import type { EmbedVideoService } from './EmbedVideoService'
import { featuredAgentStores } from './featured-agent/lateStores'
import { listingStores } from './listings/lateStores'
import { rankStores } from './listings/ranks/lateStores'
import type { Messages } from './Messages'
import type { Outage } from './Outage'
import { ratingStores } from './ratings/lateStores'
import { referenceStores } from './reference-data/lateStores'
import type { LateStores } from './Stores'
import { verificationStores } from './verification/lateStores'

declare module './Stores' {
  interface Stores {
    messages: Messages
    outage: Outage
    embedVideoService: EmbedVideoService
  }
}

/** Those that need no room of their own. */
const smallStores: LateStores = {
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
  }
}

/** The stores that belong to no single feature, and that no screen before the sign-in reads. */
export const lateStores: LateStores = {
  ...smallStores,
  ...creditStores,
  ...adProductStores,
  ...listingStores,
  ...rankStores,
  ...ratingStores,
  ...featuredAgentStores,
  ...referenceStores,
  ...verificationStores
}
