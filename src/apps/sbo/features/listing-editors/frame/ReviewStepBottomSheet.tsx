import type { Ref } from 'react'
import { translate } from '../../../base/texts/translate'
import { BottomSheet, type BottomSheetHandle } from '../../../kit/sheet/BottomSheet'
import type { EditorStep } from './steps'

interface ReviewStepBottomSheetProps {
  ref?: Ref<BottomSheetHandle>
  steps: readonly EditorStep[]
  current: EditorStep
  onSelectStep: (step: EditorStep) => void
}

/** Bottom sheet with all steps, from which the agent can jump to one. */
export const ReviewStepBottomSheet = ({ ref, steps, current, onSelectStep }: ReviewStepBottomSheetProps) => (
  <BottomSheet
    ref={ref}
    title={translate('review_steps')}
    selectedValue={current.number - 1}
    options={steps.map(step => ({
      key: step.route,
      title: `${step.number}. ${translate(step.title)}`,
      onPress: () => onSelectStep(step)
    }))}
  />
)
