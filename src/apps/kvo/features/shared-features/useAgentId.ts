import { useStore } from '../../stores/StoreProvider'

/** As the shared features want it: a text, empty as long as nobody is known. */
export function useAgentId(): string {
  const { auth, profile } = useStore()
  const { webUser, id } = profile.profileData
  return String(auth.data?.user.agentId ?? webUser?.id ?? id ?? '')
}
