import type { LateStores } from '../Stores'
import type { AgentVerification } from './AgentVerification'

declare module '../Stores' {
  interface Stores {
    agentVerification: AgentVerification
  }
}

export const verificationStores: LateStores = {
  agentVerification: {
    turn: 'last',
    make: ({ auth, appState, features }) => {
      const { AgentVerification } = require('./AgentVerification') as typeof import('./AgentVerification')
      return new AgentVerification(auth, appState, features)
    }
  }
}
