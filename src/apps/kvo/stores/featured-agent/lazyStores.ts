import type { LazyStores } from '../Stores'
import type { FeaturedAgent } from './FeaturedAgent'
import type { TooltipStore } from './TooltipStore'

declare module '../Stores' {
  interface Stores {
    featuredAgent: FeaturedAgent
    tooltipStore: TooltipStore
  }
}

export const featuredAgentStores: LazyStores = {
  featuredAgent: {
    make: ({ auth, appState, features, payments }) => {
      const { FeaturedAgent } = require('./FeaturedAgent') as typeof import('./FeaturedAgent')
      return new FeaturedAgent(auth, appState, features, payments)
    }
  },
  tooltipStore: {
    outlivesSignOut: true,
    record: 'tooltipStore',
    fields: ['currentStep', 'maxSteps', 'leadDisplayAttempts', 'completedLeadTooltip'],
    make: () => new (require('./TooltipStore') as typeof import('./TooltipStore')).TooltipStore()
  }
}
