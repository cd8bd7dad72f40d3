import type { Ref } from 'react'
import { translate } from '../../../base/texts/translate'
import { BottomSheet, type BottomSheetHandle } from '../../../kit/sheet/BottomSheet'

interface ExitOptionsBottomSheetProps {
  ref?: Ref<BottomSheetHandle>
  /** What the agent would leave is a draft. */
  isDraft: boolean
  onSaveDraft: () => void
  onDiscardDraft: () => void
  /** The agent stays. */
  onBackdropPressed: () => void
}

/** How the agent leaves a step. */
export const ExitOptionsBottomSheet = ({
  ref,
  isDraft,
  onSaveDraft,
  onDiscardDraft,
  onBackdropPressed
}: ExitOptionsBottomSheetProps) => (
  <BottomSheet
    ref={ref}
    title={translate(isDraft ? 'save_draft_or_discard' : 'save_or_discard')}
    options={[
      { id: 0, title: translate(isDraft ? 'save_draft' : 'save'), onPress: onSaveDraft },
      { id: 1, title: translate('discard'), onPress: onDiscardDraft }
    ]}
    onBackdropPressed={onBackdropPressed}
  />
)
