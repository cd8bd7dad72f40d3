import { injectViewId } from '@platform/react/injectViewId'
import { observer } from 'mobx-react-lite'
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { useTheme } from '../theme'
import type { MarkerProps } from './DefaultMarker'
import type { Step } from './defaults'
import { formatStepValue } from './formatStepValue'
import { Label } from './Label'
import { SliderCore } from './SliderCore'
import { useAdCreditsFlag } from './useAdCreditsFlag'

interface DiscreteSliderProps {
  id?: string
  data?: readonly Step[]
  sliderLength?: number
  /** Called on release. `value` is the index of the selected step. */
  onValueChanged: (value: number, step: Step | undefined) => void
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
  values?: readonly number[]
  min?: number
  max?: number
  /** Shows the icon of ad credits or prime credits above the marker. */
  withLabelIcon?: boolean
  /** Labels every step, not only the first and last, with its amount instead of its name. */
  displayStartEndLabel?: boolean
}

const priorities: readonly Step[] = [
  { index: 0, label: 'Low Priority', stepLabel: 'Low' },
  { index: 1, label: 'Medium Priority', stepLabel: 'Medium' },
  { index: 2, label: 'High Priority', stepLabel: 'High' },
  { index: 3, label: 'Highest Priority', stepLabel: 'Highest' }
]

function CustomMarker({ pressed, pressedMarkerStyle }: MarkerProps) {
  const { discreteSlider: styles } = useTheme()
  return (
    <View
      {...injectViewId('customer-marker')}
      style={[styles.marker, styles.markerShadow, pressed && pressedMarkerStyle]}
    >
      {pressed ? null : <View {...injectViewId('inner-marker')} style={styles.innerMarker} />}
    </View>
  )
}

/** Controlled slider with a few steps. */
export const DiscreteSlider = observer(
  ({
    id,
    data = priorities,
    sliderLength,
    onValueChanged,
    accessibilityLabel,
    style,
    withLabelIcon = false,
    displayStartEndLabel = false,
    ...range
  }: DiscreteSliderProps) => {
    const { discreteSlider: styles } = useTheme()
    const { width } = useWindowDimensions()
    const adCreditsEnabled = useAdCreditsFlag()

    const titleOf = (value: number) =>
      displayStartEndLabel
        ? formatStepValue(value, adCreditsEnabled)
        : (data.find(({ index }) => index === value)?.label ?? 'Not found')

    return (
      <View {...injectViewId(id)} style={[styles.container, style]}>
        <SliderCore
          {...range}
          testID="multi-slider"
          accessibilityLabel={accessibilityLabel}
          textOf={titleOf}
          stepsAs={data}
          sliderLength={sliderLength ?? width - 64}
          trackStyle={styles.track}
          selectedStyle={styles.selected}
          pressedMarkerStyle={styles.pressedMarker}
          stepMarkerStyle={styles.stepMarkerStyle}
          stepLabelStyle={displayStartEndLabel ? styles.stepLabelNoTopStyle : styles.stepLabelStyle}
          customLabel={({ oneMarkerValue = 0, oneMarkerLeftPosition = 0, sliderWidth }) => (
            <Label
              id={id}
              title={titleOf(oneMarkerValue)}
              oneMarkerLeftPosition={oneMarkerLeftPosition}
              sliderWidth={sliderWidth}
              withIcon={withLabelIcon}
            />
          )}
          customMarker={CustomMarker}
          allowOverlap
          snapped
          showSteps
          enableLabel
          enableSliderClick
          displayStartEndLabel={displayStartEndLabel}
          adCreditsEnabled={adCreditsEnabled}
          onValuesChangeFinish={([value = 0]) => onValueChanged(value, data[value])}
        />
      </View>
    )
  }
)
