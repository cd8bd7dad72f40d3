import type { EmbedVideoService } from './EmbedVideoService'
import type { Messages } from './Messages'
import type { Outage } from './Outage'
import type { LateStores } from './Stores'

declare module './Stores' {
  interface Stores {
    messages: Messages
    outage: Outage
    embedVideoService: EmbedVideoService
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
  }
}
