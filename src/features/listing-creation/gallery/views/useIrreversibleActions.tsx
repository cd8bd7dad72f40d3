import { useLastShown } from '@vimble/foundation/useLastShown'
import { Text } from '@vimble/packages/listing-creation'
import { VimbleCompactModal } from '@vimble/packages/listing-creation/VimbleCompactModal'
import { useState } from 'react'
import type { MediaMenuAction } from './types'

interface FinalActionsProps {
  /** Used in test IDs. */
  id: string
  texts: { heading: string; warning: string; cancel: string }
}

interface Question {
  label: string
  answer: (isSure: boolean) => void
}

/** Asks for confirmation before actions that can't be undone, because the agent may press them by mistake. */
export function useIrreversibleActions({ id, texts }: FinalActionsProps) {
  const [question, setQuestion] = useState<Question>()
  const label = useLastShown(question)?.label ?? ''
  const answer = (isSure: boolean) => {
    setQuestion(undefined)
    question?.answer(isSure)
  }
  const isSure = (action: string) => new Promise<boolean>(resolve => setQuestion({ label: action, answer: resolve }))
  return {
    withConfirmation: (action: MediaMenuAction): MediaMenuAction =>
      action.isIrreversible
        ? { ...action, onPress: async () => (await isSure(action.title)) && action.onPress?.() }
        : action,
    modal: (
      <VimbleCompactModal
        isVisible={question !== undefined}
        headline={texts.heading}
        onClose={() => answer(false)}
        onBackdropPress={() => answer(false)}
        dataAutomationId={id}
      >
        <VimbleCompactModal.Body>
          <Text typography="body/s">{texts.warning}</Text>
        </VimbleCompactModal.Body>
        <VimbleCompactModal.Footer
          id={`${id}-footer`}
          primaryLabel={label}
          onPressPrimary={() => answer(true)}
          secondaryLabel={texts.cancel}
          onPressSecondary={() => answer(false)}
        />
      </VimbleCompactModal>
    )
  }
}
