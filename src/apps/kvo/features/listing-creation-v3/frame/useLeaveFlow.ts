import { useNavigation } from '@react-navigation/native'
import { markEditorClosed } from '../store/editorClosed'
import { useLcv3Store } from '../store/useLcv3Store'

/** Leaves the flow without asking for confirmation, and then runs `next`, for example to open another screen. */
export function useLeaveFlow(): (next?: () => void) => void {
  const navigation = useNavigation()
  const store = useLcv3Store()
  return next => {
    markEditorClosed(store)
    navigation.goBack()
    next?.()
  }
}
