import { useStore } from '../../stores/StoreProvider'
import { useReaction } from './useReaction'

/** Loads the agent's names and email address if the sign-in didn't return all of them. */
export function ProfileData() {
  const { auth } = useStore()
  useReaction(
    () => {
      const user = auth.data?.user
      // Only watch these fields. Each response replaces `user`, which would trigger the next request if a name is
      // missing.
      return user && [user.firstName, user.lastName, user.fullName, user.email]
    },
    names => names?.some(name => !name) && void auth.getUserData()
  )
  return null
}
