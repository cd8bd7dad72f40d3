import { useNavigation } from '@react-navigation/native'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'
import type { LoginNavigation } from './routes'
import { useDraft } from './useDraft'

/** The name that the agent signs in with. A code that waits to be typed is of no use to another one. */
export function useUsername(): [string, (text: string) => void] {
  const { auth } = useStore()
  const navigation = useNavigation<LoginNavigation>()
  const [username, setUsername] = useDraft('username')
  const edit = (text: string) => {
    // A browser may fill in the form while the code is typed above it.
    if (navigation.isFocused() && text !== username) change(auth, { mfaData: undefined })
    setUsername(text)
  }
  return [username, edit]
}
