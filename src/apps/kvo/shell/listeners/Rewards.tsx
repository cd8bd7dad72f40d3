import { useStore } from '../../stores/StoreProvider'
import { useReaction } from './useReaction'

/** Loads the agent's reward points at the start and after a sign-in. */
export function Rewards() {
  const { auth, profile } = useStore()
  useReaction(
    () => auth.data?.user.agentId,
    agentId => agentId && void profile.fetchRewards()
  )
  return null
}
