import type { KeyValueStore } from '@platform/storage/KeyValueStore'
import { openProtectedStore } from '@platform/storage/protectedStore'
import type { FeedbackType } from './FeedbackType'

interface StoredFeedback {
  /** Unix time in ms. */
  submittedAt: number
  feedbackType: FeedbackType
  agentId: string
}

export interface FeedbackState {
  isVisible: boolean
  selectedFeedback?: FeedbackType
}

const day = 24 * 3600 * 1000
const noFeedback: FeedbackState = { isVisible: true }

const openFeedback = (): KeyValueStore => openProtectedStore('feature.agents.feedback')
const keyOf = (agentId: string) => `agent_feedback_data_${agentId}`

/** Stores what the agent thinks of the profile page. Returns whether that worked. */
export function persistAgentFeedback(agentId: string, feedbackType: FeedbackType): boolean {
  try {
    const stored: StoredFeedback = { submittedAt: Date.now(), feedbackType, agentId: String(agentId) }
    openFeedback().set(keyOf(agentId), JSON.stringify(stored))
    return true
  } catch {
    return false
  }
}

/**
 * Returns whether to ask the agent for feedback. The last feedback stays visible for a day, and the question appears
 * again after ten days.
 */
export function readFeedbackState(agentId: string): FeedbackState {
  if (!agentId) return noFeedback
  try {
    const store = openFeedback()
    const text = store.get(keyOf(agentId))
    if (!text) return noFeedback
    const { submittedAt, feedbackType }: StoredFeedback = JSON.parse(text)
    const elapsed = Date.now() - submittedAt
    if (elapsed < day) return { isVisible: true, selectedFeedback: feedbackType }
    if (elapsed < 10 * day) return { isVisible: false }
    store.remove(keyOf(agentId))
    return noFeedback
  } catch {
    return noFeedback
  }
}
