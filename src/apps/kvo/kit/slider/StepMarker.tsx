import { injectViewId } from '@platform/react/injectViewId'
import { oneLine } from '@vimble/text/oneLine'
import { useState } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { Platform } from '../theme'
import { coreStyles } from './coreStyles'
import type { Step } from './defaults'
import { formatStepValue } from './formatStepValue'

interface StepMarkerProps {
  id?: string
  step: Step
  stepLength: number
  index: number
  showStepMarkers: boolean
  showStepLabels: boolean
  stepStyle?: StyleProp<ViewStyle>
  stepMarkerStyle?: StyleProp<ViewStyle>
  stepLabelStyle?: StyleProp<TextStyle>
  sliderLength: number
  value: number
  /** Labels the step with its amount instead of its name. Works for every step, not only the first and last. */
  displayStartEndLabel?: boolean
  optionsCount: number
  adCreditsEnabled: boolean
}

/** Space to the right of the track that the last step's label can extend into. */
const BESIDE_TRACK = 14

/** Step on the track with its label. */
export function StepMarker({
  id,
  step,
  stepLength,
  index,
  showStepMarkers,
  showStepLabels,
  stepStyle,
  stepMarkerStyle,
  stepLabelStyle,
  sliderLength,
  value,
  displayStartEndLabel = false,
  optionsCount,
  adCreditsEnabled
}: StepMarkerProps) {
  const left = stepLength * index
  const text = displayStartEndLabel ? formatStepValue(value, adCreditsEnabled) : step.stepLabel
  const isLast = Math.abs(left - sliderLength) < 0.5
  const defaultOffset = displayStartEndLabel ? 30 : sliderLength / (optionsCount * (isLast ? 2 : 5))
  const [textWidth, setTextWidth] = useState(0)
  const leftOffset = isLast ? Math.max(defaultOffset, textWidth - BESIDE_TRACK) : defaultOffset
  return (
    <View {...injectViewId(id)} style={[coreStyles.step, { left }, stepStyle]}>
      {showStepMarkers && <View {...injectViewId('step-marker')} style={[coreStyles.stepMarker, stepMarkerStyle]} />}
      {showStepLabels && text ? (
        <Text
          numberOfLines={1}
          allowFontScaling={false}
          onLayout={({ nativeEvent }) => setTextWidth(nativeEvent.layout.width)}
          {...injectViewId(`step-marker-${text}`)}
          style={[
            coreStyles.stepLabel,
            styles.label,
            displayStartEndLabel && styles.value,
            oneLine,
            index > 0 && { marginLeft: -leftOffset },
            !displayStartEndLabel && stepLabelStyle
          ]}
        >
          {text}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  label: { ...Platform.textBase, fontSize: 14, lineHeight: 22, fontWeight: '400', color: '#505050' },
  value: { top: 20 }
})
