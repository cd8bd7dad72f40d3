import { useNavigation } from '@react-navigation/native'
import { EDIT_PROFILE } from '../../../base/constants/screenNames'
import { openURL } from '../../../kit/links/openURL'

/** Closes the verification flow. If there is no screen below it, opens the verification section of the profile. */
export function useCloseFlow() {
  const navigation = useNavigation()
  return () => {
    if (navigation.canGoBack()) navigation.goBack()
    else openURL(EDIT_PROFILE, { scrollToAgentVerification: true })
  }
}
