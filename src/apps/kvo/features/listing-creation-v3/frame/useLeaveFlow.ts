import { useNavigation } from '@react-navigation/native'

/** Leaves the flow without a question, and has My Listings read what was written here. `next` opens another screen then. */
export function useLeaveFlow(): (next?: () => void) => void {
  const navigation = useNavigation()
  return next => {
    navigation.goBack()
    next?.()
  }
}
