import { type LateScreens, lateScreen } from '../navigation/lateScreen'
import { Screen } from '../navigation/Screen'

export const careerScreens = {
  [Screen.Transactions]: lateScreen(async () => (await import('./transactions/TransactionScreen')).TransactionScreen)
} satisfies LateScreens
