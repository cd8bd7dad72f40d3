import { type LazyScreens, lazyScreen } from '../navigation/lazyScreen'
import { Screen } from '../navigation/Screen'

export const careerScreens = {
  [Screen.Transactions]: lazyScreen(async () => (await import('./transactions/TransactionScreen')).TransactionScreen)
} satisfies LazyScreens
