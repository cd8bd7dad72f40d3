import { useStore } from '../../stores/StoreProvider'
import { useReaction } from './useReaction'

/** Fetches the agent's reward points after a sign-in and at the start. */
export function Rewards() {
  const { auth, profile } = useStore()
  useReaction(
    () => auth.data?.user.agentId,
    agentId => agentId && void profile.fetchRewards()
  )
  return null
}
