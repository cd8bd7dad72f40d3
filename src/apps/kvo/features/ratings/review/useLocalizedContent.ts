import { useMemo } from 'react'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { MessageType } from './MessageType'

/** Returns the texts of the screen to write a reply or an appeal. `isSubmitted` is null while the agent is writing. */
export function useLocalizedContent(isSubmitted: boolean | null, type: MessageType, wasSentEarlier = false) {
  const { formatMessage } = useLocalize()
  return useMemo(() => {
    const outcome = isSubmitted ? 'submitted' : 'no_submitted'
    const status = wasSentEarlier
      ? (`agent_rating_review.${type}.answered` as const)
      : (`agent_rating_review.${type}.${outcome}` as const)
    const buttonTitle = () => {
      if (isSubmitted === null) return formatMessage({ id: 'common.submit' })
      if (isSubmitted) return formatMessage({ id: 'agent_rating_review.back_to_review' })
      return formatMessage({ id: `agent_rating_review.${type}.submit_reply_again` })
    }
    return {
      buttonTitle: buttonTitle(),
      inputLabel: formatMessage({ id: `agent_rating_review.${type}.input_label` }),
      guidanceText: formatMessage({ id: `agent_rating_review.${type}.guidance_text` }),
      submissionStatusTitle: formatMessage({ id: `${status}.title` }),
      submissionStatusDescription: formatMessage({ id: `${status}.desc` })
    }
  }, [formatMessage, isSubmitted, type, wasSentEarlier])
}
