import { useStore } from '../../stores/StoreProvider'
import { useReaction } from './useReaction'

/** Loads the agent's names and email address if the sign-in didn't return all of them. */
export function ProfileData() {
  const { auth } = useStore()
  useReaction(
    () => {
      const user = auth.data?.user
      // Watch these fields only. Some agents have a single name, and each response would cause another request.
      return user && [user.firstName, user.lastName, user.fullName, user.email]
    },
    names => names?.some(name => !name) && void auth.getUserData()
  )
  return null
}
