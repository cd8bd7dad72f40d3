import { useVimble } from '@vimble/packages/listing-creation'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { View } from 'react-native'
import { useTexts } from '../../texts/useTexts'
import {
  isProgressPanelHidingAtom,
  progressPanelVisibilityAtom,
  stepsAtom,
  validationActionsAtom
} from '../header/headerAtoms'
import { ProgressItem } from './ProgressItem'
import { SidePanel } from './SidePanel'

/** Lists the steps in a panel over the current one. */
export function ProgressPanel() {
  const t = useTexts()
  const [isVisible, setVisible] = useAtom(progressPanelVisibilityAtom)
  return (
    <SidePanel
      isVisible={isVisible}
      // Don't toggle, because a second press during the animation would reopen the panel.
      onClose={() => setVisible(false)}
      title={t('your_progress')}
      closeLabel={t('close')}
    >
      <Steps isVisible={isVisible} />
    </SidePanel>
  )
}

function Steps({ isVisible }: { isVisible: boolean }) {
  const { spacing } = useVimble()
  const steps = useAtomValue(stepsAtom)
  const setHiding = useSetAtom(isProgressPanelHidingAtom)
  const validate = useSetAtom(validationActionsAtom)

  useEffect(() => {
    if (isVisible) validate()
    setHiding(!isVisible)
    return () => setHiding(false)
  }, [isVisible, setHiding, validate])

  return (
    <View role="list" style={{ gap: spacing('x4') }}>
      {steps.map(step => (
        <ProgressItem key={`${step.screen}-${step.title}`} step={step} />
      ))}
    </View>
  )
}
