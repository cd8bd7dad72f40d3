import { useStore } from '../../stores/StoreProvider'
import { useReaction } from './useReaction'

/** Completes what the sign-in told of the agent. */
export function ProfileData() {
  const { auth } = useStore()
  useReaction(
    () => {
      const user = auth.data?.user
      // Nothing else: some agents have a single name, and each answer would ask for the next.
      return user && [user.firstName, user.lastName, user.fullName, user.email]
    },
    names => names?.some(name => !name) && void auth.getUserData()
  )
  return null
}
