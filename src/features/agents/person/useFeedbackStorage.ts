import { useAtomValue } from 'jotai'
import { useCallback, useState } from 'react'
import { agentIdAtom } from '../state/hostAtoms'
import { persistAgentFeedback, readFeedbackState } from './agentFeedback'
import type { FeedbackType } from './FeedbackType'

/** Returns the agent's last feedback on the profile page, and whether to show the question. */
export function useFeedbackStorage() {
  const agentId = useAtomValue(agentIdAtom)
  const [state, setState] = useState(() => readFeedbackState(agentId))
  const refreshVisibility = useCallback(() => setState(readFeedbackState(agentId)), [agentId])
  const saveFeedback = useCallback(
    (selectedFeedback: FeedbackType) => {
      if (persistAgentFeedback(agentId, selectedFeedback)) setState({ isVisible: true, selectedFeedback })
    },
    [agentId]
  )
  return { ...state, saveFeedback, refreshVisibility }
}
