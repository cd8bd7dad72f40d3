import { useNavigation } from '@react-navigation/native'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'
import type { LoginNavigation } from './routes'
import { useDraft } from './useDraft'

/** Returns the username for the sign-in. Changing it discards a pending code, which was sent for the old username. */
export function useUsername(): [string, (text: string) => void] {
  const { auth } = useStore()
  const navigation = useNavigation<LoginNavigation>()
  const [username, setUsername] = useDraft('username')
  const edit = (text: string) => {
    // Ignore changes while the code screen is on top, because a browser may autofill this field at the same time.
    if (navigation.isFocused() && text !== username) change(auth, { mfaData: undefined })
    setUsername(text)
  }
  return [username, edit]
}
