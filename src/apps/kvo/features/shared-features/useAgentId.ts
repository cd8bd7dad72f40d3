import { useStore } from '../../stores/StoreProvider'

/** Returns the agent's ID as a string, which is the type that shared features expect. Empty until the ID is known. */
export function useAgentId(): string {
  const { auth, profile } = useStore()
  const { webUser, id } = profile.profileData
  return String(auth.data?.user.agentId ?? webUser?.id ?? id ?? '')
}
