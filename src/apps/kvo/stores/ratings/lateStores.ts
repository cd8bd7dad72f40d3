import type { LateStores } from '../Stores'
import type { AgentRatingReview } from './AgentRatingReview'

declare module '../Stores' {
  interface Stores {
    agentRatingReview: AgentRatingReview
  }
}

export const ratingStores: LateStores = {
  agentRatingReview: {
    make: ({ auth, appState }) => {
      const { AgentRatingReview } = require('./AgentRatingReview') as typeof import('./AgentRatingReview')
      return new AgentRatingReview(auth, appState)
    }
  }
}
