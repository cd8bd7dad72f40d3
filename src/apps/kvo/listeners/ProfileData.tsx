import type { User } from '../auth/types'
import { useStore } from '../stores/StoreProvider'
import { useReaction } from './useReaction'

const isComplete = ({ firstName, lastName, email, fullName }: User) =>
  !!firstName && !!lastName && !!email && !!fullName

/** Completes what the sign-in told of the agent. */
export function ProfileData() {
  const { auth } = useStore()
  useReaction(
    () => auth.isLoggedIn && auth.data?.user,
    user => user && !isComplete(user) && void auth.getUserData()
  )
  return null
}
