import { useNavigation } from '@react-navigation/native'
import type { Lcv3Store } from '../store/Lcv3Store'
import { useLcv3Store } from '../store/useLcv3Store'

/** Visits that have ended, and hold nobody back any more. */
const ended = new WeakSet<Lcv3Store>()

export const hasEnded = (store: Lcv3Store): boolean => ended.has(store)

/** Leaves the flow without a question. `next` opens another screen then. */
export function useLeaveFlow(): (next?: () => void) => void {
  const navigation = useNavigation()
  const store = useLcv3Store()
  return next => {
    ended.add(store)
    navigation.goBack()
    next?.()
  }
}
