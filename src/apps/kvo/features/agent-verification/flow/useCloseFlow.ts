import { useNavigation } from '@react-navigation/native'
import { EDIT_PROFILE } from '../../../base/constants/screenNames'
import { openURL } from '../../../kit/links/openURL'

/** Closes the flow. If no screen lies below it, opens the profile section that it belongs to. */
export function useCloseFlow() {
  const navigation = useNavigation()
  return () => {
    if (navigation.canGoBack()) navigation.goBack()
    else openURL(EDIT_PROFILE, { scrollToAgentVerification: true })
  }
}
