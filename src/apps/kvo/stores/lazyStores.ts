import type { AccountManager } from './AccountManager'
import type { AgencyNetworkModule } from './AgencyNetworkModule'
import type { AgencySearch } from './AgencySearch'
import type { Agent } from './Agent'
import type { AgentProfile } from './AgentProfile'
import { adProductStores } from './ad-products/lazyStores'
import { creditStores } from './credits/lazyStores'
import type { EmbedVideoService } from './EmbedVideoService'
import type { EntitlementEngine } from './EntitlementEngine'
import { featuredAgentStores } from './featured-agent/lazyStores'
import type { ListingPerformance } from './ListingPerformance'
import { listingStores } from './listings/lazyStores'
import { rankStores } from './listings/ranks/lazyStores'
import type { Messages } from './Messages'
import type { Outage } from './Outage'
import { ratingStores } from './ratings/lazyStores'
import { referenceStores } from './reference-data/lazyStores'
import type { SearchOptions } from './SearchOptions'
import type { Segment } from './Segment'
import type { LazyStores } from './Stores'
import { verificationStores } from './verification/lazyStores'

declare module './Stores' {
  interface Stores {
    messages: Messages
    outage: Outage
    embedVideoService: EmbedVideoService
    agent: Agent
    searchOptions: SearchOptions
    segment: Segment
    agentProfile: AgentProfile
    agencySearch: AgencySearch
    agency: AgencyNetworkModule
    accountManager: AccountManager
    entitlementEngine: EntitlementEngine
    listingPerformance: ListingPerformance
  }
}

/** Stores without a folder of their own. */
const smallStores: LazyStores = {
  messages: {
    outlivesSignOut: true,
    make: ({ appState, auth }) => {
      const { Messages } = require('./Messages') as typeof import('./Messages')
      return new Messages(appState, () => auth.data?.user.agentId)
    }
  },
  outage: {
    outlivesSignOut: true,
    make: ({ appState }) => new (require('./Outage') as typeof import('./Outage')).Outage(appState)
  },
  embedVideoService: {
    outlivesSignOut: true,
    make: ({ appState }) => {
      const { EmbedVideoService } = require('./EmbedVideoService') as typeof import('./EmbedVideoService')
      return new EmbedVideoService(appState)
    }
  },
  agent: {
    make: ({ auth, appState }) => {
      const { Agent } = require('./Agent') as typeof import('./Agent')
      return new Agent(auth, appState)
    }
  },
  searchOptions: {
    make: ({ auth, appState }) => {
      const { SearchOptions } = require('./SearchOptions') as typeof import('./SearchOptions')
      return new SearchOptions(auth, appState)
    }
  },
  segment: {
    outlivesSignOut: true,
    make: ({ appState }) => {
      const { Segment } = require('./Segment') as typeof import('./Segment')
      return new Segment(appState)
    }
  },
  agentProfile: {
    make: ({ auth, appState }) => {
      const { AgentProfile } = require('./AgentProfile') as typeof import('./AgentProfile')
      return new AgentProfile(auth, appState)
    }
  },
  agencySearch: {
    make: ({ appState }) => {
      const { AgencySearch } = require('./AgencySearch') as typeof import('./AgencySearch')
      return new AgencySearch(appState)
    }
  },
  agency: {
    make: ({ appState }) => {
      const { AgencyNetworkModule } = require('./AgencyNetworkModule') as typeof import('./AgencyNetworkModule')
      return new AgencyNetworkModule(appState)
    }
  },
  accountManager: {
    make: ({ auth, appState }) => {
      const { AccountManager } = require('./AccountManager') as typeof import('./AccountManager')
      return new AccountManager(auth, appState)
    }
  },
  entitlementEngine: {
    make: ({ auth, appState, features }) => {
      const { EntitlementEngine } = require('./EntitlementEngine') as typeof import('./EntitlementEngine')
      return new EntitlementEngine(auth, appState, features)
    }
  },
  listingPerformance: {
    make: () => {
      const { ListingPerformance } = require('./ListingPerformance') as typeof import('./ListingPerformance')
      return new ListingPerformance()
    }
  }
}

/** Stores that several features share, and that are only needed after the sign-in. */
export const lazyStores: LazyStores = {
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
