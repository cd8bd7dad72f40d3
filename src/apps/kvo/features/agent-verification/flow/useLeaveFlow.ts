import { useNavigation } from '@react-navigation/native'
import { EDIT_PROFILE } from '../../../base/constants/screenNames'
import { openURL } from '../../../kit/links/openURL'

/** Closes the flow, or opens the place that it belongs to where nothing lies below. */
export function useLeaveFlow() {
  const navigation = useNavigation()
  return () => {
    if (navigation.canGoBack()) navigation.goBack()
    else openURL(EDIT_PROFILE, { scrollToAgentVerification: true })
  }
}
