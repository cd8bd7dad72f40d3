import { useNavigation } from '@react-navigation/native'
import { useLcv3Store } from '../store/useLcv3Store'
import { endVisit } from '../store/visitEnd'

/** Leaves the flow without a question. `next` opens another screen then. */
export function useLeaveFlow(): (next?: () => void) => void {
  const navigation = useNavigation()
  const store = useLcv3Store()
  return next => {
    endVisit(store)
    navigation.goBack()
    next?.()
  }
}
