import { useStore } from '../../stores/StoreProvider'
import { useReaction } from './useReaction'

/** Loads the agent's message counts, if messages are enabled. */
export function Messages() {
  const { auth, features, messages } = useStore()
  useReaction(
    () => [auth.data?.user.agentId, features.data['mobile-new-messages']],
    ([agentId, isOn]) => agentId && isOn && void messages.fetchMessagesCount()
  )
  return null
}
