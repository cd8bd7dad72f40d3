import { useStore } from '../../stores/StoreProvider'
import { useReaction } from './useReaction'

/** Fetches how many messages wait for the agent, where messages are switched on. */
export function Messages() {
  const { auth, features, messages } = useStore()
  useReaction(
    () => [auth.data?.user.agentId, features.data['mobile-new-messages']],
    ([agentId, isOn]) => agentId && isOn && void messages.fetchMessagesCount()
  )
  return null
}
