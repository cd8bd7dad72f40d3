import { useNavigation } from '@react-navigation/native'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'
import type { LoginNavigation } from './routes'
import { useDraft } from './useDraft'

/** Returns the username for the sign-in. Changing it discards a pending code, which belongs to the old one. */
export function useUsername(): [string, (text: string) => void] {
  const { auth } = useStore()
  const navigation = useNavigation<LoginNavigation>()
  const [username, setUsername] = useDraft('username')
  const edit = (text: string) => {
    // Ignore screens in the background: a browser may fill in the form while the agent enters the code above it.
    if (navigation.isFocused() && text !== username) change(auth, { mfaData: undefined })
    setUsername(text)
  }
  return [username, edit]
}
