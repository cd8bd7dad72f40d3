import { lazyComponent } from '@vimble/foundation/lazyComponent'
import type { ReactNode } from 'react'
import { type FeedbackData, FeedbackType, feedbackContext } from '../../base/contexts/useFeedback'
import { useOverlay } from './useOverlay'

const Lcv3Feedback = lazyComponent(async () => (await import('./Lcv3Feedback')).Lcv3Feedback)

/** Asks for feedback on something that the agent has just used. */
export function FeedbackProvider({ children }: { children?: ReactNode }) {
  const [data, controller] = useOverlay<FeedbackData>()
  return (
    <feedbackContext.Provider value={controller}>
      {children}
      {data?.type === FeedbackType.Lcv3 && (
        <Lcv3Feedback feedback={data} onClose={controller.close} onConfirm={controller.close} />
      )}
    </feedbackContext.Provider>
  )
}
