import { SheetLayer } from '@vimble/bottom-sheet/SheetLayer'
import { useSlide } from '@vimble/foundation/useSlide'
import { useClosing } from '@vimble/front/closing'
import { ChevronDoubleLeftOutline } from '@vimble/icons/ChevronDoubleLeftOutline'
import { Surface, Text, useVimble } from '@vimble/packages/listing-creation'
import { IconButton } from '@vimble/packages/listing-creation/Button'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useId, useState } from 'react'
import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTexts } from '../../texts/useTexts'
import {
  isProgressPanelHidingAtom,
  progressPanelVisibilityAtom,
  stepsAtom,
  validationActionsAtom
} from '../header/headerAtoms'
import { ProgressItem } from './ProgressItem'

/** Lists the steps over the current one, from the side. */
export function ProgressPanel() {
  const isVisible = useAtomValue(progressPanelVisibilityAtom)
  const [isDrawn, setDrawn] = useState(isVisible)
  if (isVisible && !isDrawn) setDrawn(true)
  return isDrawn ? <OpenPanel onHidden={() => setDrawn(false)} /> : null
}

function OpenPanel({ onHidden }: { onHidden: () => void }) {
  const t = useTexts()
  const { spacing } = useVimble()
  const titleID = useId()
  const insets = useSafeAreaInsets()
  const width = useWindowDimensions().width * 0.75
  const steps = useAtomValue(stepsAtom)
  const [isVisible, setVisible] = useAtom(progressPanelVisibilityAtom)
  const setHiding = useSetAtom(isProgressPanelHidingAtom)
  const validate = useSetAtom(validationActionsAtom)
  // A second press while it slides away must not bring it back.
  const close = () => setVisible(false)

  useEffect(() => {
    if (isVisible) validate()
    setHiding(!isVisible)
    return () => setHiding(false)
  }, [isVisible, setHiding, validate])

  const progress = useSlide(isVisible, onHidden)
  useClosing(isVisible)
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.6] })
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] })
  return (
    <SheetLayer titleID={titleID} onBack={close}>
      <Animated.View style={[styles.backdrop, { opacity }]}>
        <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={close} />
      </Animated.View>
      <Animated.View
        style={[styles.place, { width, top: insets.top, bottom: insets.bottom, transform: [{ translateX }] }]}
      >
        <Surface
          backgroundColor="surface"
          testID="test-progress-panel"
          style={[styles.panel, { paddingHorizontal: spacing('x4'), paddingVertical: spacing('x6') }]}
        >
          <View style={styles.head}>
            <Text typography="label/l" nativeID={titleID} style={styles.title}>
              {t('your_progress')}
            </Text>
            <IconButton type="secondary" aria-label={t('close')} onPress={close}>
              <ChevronDoubleLeftOutline />
            </IconButton>
          </View>
          <View role="list" style={{ gap: spacing('x4'), paddingTop: spacing('x4') }}>
            {steps.map(step => (
              <ProgressItem key={`${step.screen}-${step.title}`} step={step} />
            ))}
          </View>
        </Surface>
      </Animated.View>
    </SheetLayer>
  )
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
  place: { position: 'absolute', left: 0 },
  panel: { flex: 1, borderTopEndRadius: 24, borderBottomEndRadius: 24 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 }
})
