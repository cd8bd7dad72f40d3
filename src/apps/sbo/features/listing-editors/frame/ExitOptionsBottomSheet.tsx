import type { Ref } from 'react'
import { translate } from '../../../base/texts/translate'
import { BottomSheet, type BottomSheetHandle } from '../../../kit/sheet/BottomSheet'

interface ExitOptionsBottomSheetProps {
  ref?: Ref<BottomSheetHandle>
  /** Whether to offer to save a draft, instead of saving the changes to the listing. */
  isDraft: boolean
  onSaveDraft: () => void
  onDiscardDraft: () => void
  /** Called if the agent stays on the step. */
  onBackdropPressed: () => void
}

/** Bottom sheet with the options for leaving a step. */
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
