import { CheckRadioCircleCheckboxCheckCheckmarkConfirmFill } from '@vimble/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmFill'
import { CirclePlaceholderOnFill } from '@vimble/icons/CirclePlaceholderOnFill'
import { ErrorWarningAlertFill } from '@vimble/icons/ErrorWarningAlertFill'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/listing-creation'
import { useSetAtom } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { useTexts } from '../../texts/useTexts'
import { goToStepAtom } from '../goToStep'
import { progressPanelVisibilityAtom, type StepState } from '../header/headerAtoms'

function appearanceOf({ isCurrent, isVisited, hasError }: StepState) {
  if (hasError) return { icon: ErrorWarningAlertFill, color: 'icon/error/primary', state: 'step_in_error' } as const
  if (isCurrent) return { icon: CirclePlaceholderOnFill, color: 'icon/active/primary', state: 'step_current' } as const
  if (isVisited) {
    const icon = CheckRadioCircleCheckboxCheckCheckmarkConfirmFill
    return { icon, color: 'icon/success/primary', state: 'step_done' } as const
  }
  return { icon: CirclePlaceholderOnFill, color: 'icon/inactive/primary', state: 'step_open' } as const
}

/** Row for a step in the progress panel. A press opens the step. */
export function ProgressItem({ step }: { step: StepState }) {
  const t = useTexts()
  const gap = useVimble().spacing('x3')
  const hidePanel = useSetAtom(progressPanelVisibilityAtom)
  const goToStep = useSetAtom(goToStepAtom)
  const { icon, color, state } = appearanceOf(step)
  const go = () => {
    hidePanel(false)
    if (!step.isCurrent) goToStep(step.screen)
  }
  return (
    <View role="listitem">
      <Surface.Pressable
        role="button"
        aria-current={step.isCurrent ? 'step' : undefined}
        accessibilityState={{ selected: step.isCurrent }}
        aria-label={`${t(step.title)}, ${t(state)}`}
        disabled={!step.isWithinReach}
        onPress={go}
        style={[styles.row, { gap }]}
      >
        <Icon icon={icon} color={color} />
        <Text
          typography={step.isCurrent ? 'label/m' : 'body/s'}
          color={step.isWithinReach ? 'text/active/primary' : 'text/inactive/primary'}
          style={styles.title}
        >
          {t(step.title)}
        </Text>
      </Surface.Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  title: { flexShrink: 1 }
})
