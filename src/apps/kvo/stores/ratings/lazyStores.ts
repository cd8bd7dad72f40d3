import type { LazyStores } from '../Stores'
import type { AgentRatingReview } from './AgentRatingReview'

declare module '../Stores' {
  interface Stores {
    agentRatingReview: AgentRatingReview
  }
}

export const ratingStores: LazyStores = {
  agentRatingReview: {
    make: ({ auth, appState }) => {
      const { AgentRatingReview } = require('./AgentRatingReview') as typeof import('./AgentRatingReview')
      return new AgentRatingReview(auth, appState)
    }
  }
}
