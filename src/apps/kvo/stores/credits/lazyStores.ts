import type { LazyStores } from '../Stores'
import type { BalanceCredit } from './BalanceCredit'
import type { Payments } from './Payments'

declare module '../Stores' {
  interface Stores {
    payments: Payments
    balanceCredit: BalanceCredit
  }
}

export const creditStores: LazyStores = {
  payments: {
    outlivesSignOut: true,
    make: root => new (require('./Payments') as typeof import('./Payments')).Payments(root)
  },
  balanceCredit: {
    make: ({ auth, appState }) => {
      const { BalanceCredit } = require('./BalanceCredit') as typeof import('./BalanceCredit')
      return new BalanceCredit(auth, appState)
    }
  }
}
