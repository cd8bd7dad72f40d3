import type { LazyStores } from '../Stores'
import type { AgentVerification } from './AgentVerification'
import type { Moderation } from './Moderation'
import type { PlatformMedia } from './PlatformMedia'

declare module '../Stores' {
  interface Stores {
    agentVerification: AgentVerification
    moderation: Moderation
    platformMedia: PlatformMedia
  }
}

export const verificationStores: LazyStores = {
  agentVerification: {
    make: ({ auth, appState, features }) => {
      const { AgentVerification } = require('./AgentVerification') as typeof import('./AgentVerification')
      return new AgentVerification(auth, appState, features)
    }
  },
  moderation: {
    outlivesSignOut: true,
    make: ({ auth, appState }) =>
      new (require('./Moderation') as typeof import('./Moderation')).Moderation(auth, appState)
  },
  platformMedia: {
    outlivesSignOut: true,
    make: ({ appState }) => new (require('./PlatformMedia') as typeof import('./PlatformMedia')).PlatformMedia(appState)
  }
}
