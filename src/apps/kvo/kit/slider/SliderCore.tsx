import { injectViewId } from '@platform/react/injectViewId'
import { webProps } from '@vimble/foundation/webProps'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { coreStyles } from './coreStyles'
import { DEFAULT_PROPS, type SliderSettings } from './defaults'
import { SliderThumb } from './SliderThumb'
import { StepMarker } from './StepMarker'
import { useSliderDrag } from './useSliderDrag'

interface SliderCoreProps extends Partial<SliderSettings> {
  /** Labels every step, not only the first and last, with its amount instead of its name. */
  displayStartEndLabel?: boolean
  /** Screen reader label of the marker. */
  accessibilityLabel?: string
  /** Returns the text that screen readers announce for a value. */
  textOf?: (value: number) => string | undefined
  containerStyle?: StyleProp<ViewStyle>
  trackStyle?: StyleProp<ViewStyle>
  selectedStyle?: StyleProp<ViewStyle>
  markerStyle?: StyleProp<ViewStyle>
  pressedMarkerStyle?: StyleProp<ViewStyle>
  disabledMarkerStyle?: StyleProp<ViewStyle>
  stepStyle?: StyleProp<ViewStyle>
  stepMarkerStyle?: StyleProp<ViewStyle>
  stepLabelStyle?: StyleProp<TextStyle>
}

/** Controlled slider with one or two markers. Its only state is the position during a drag. */
export function SliderCore(props: SliderCoreProps) {
  const ownValues = Object.fromEntries(Object.entries(props).filter(([, value]) => value !== undefined))
  const settings: SliderSettings = { ...DEFAULT_PROPS, ...ownValues }
  const { min, max, sliderLength, stepsAs, customMarker: Marker } = settings
  const { values, positions, pressed, moveBy, handlers } = useSliderDrag(settings)
  const [first = 0, second] = positions
  const stepLength = sliderLength / Math.max(stepsAs.length - 1, 1)

  return (
    <View {...injectViewId(settings.testID)} style={{ width: sliderLength }}>
      {settings.enableLabel &&
        settings.customLabel({
          sliderWidth: sliderLength,
          oneMarkerValue: values[0],
          twoMarkerValue: values[1],
          oneMarkerLeftPosition: first,
          twoMarkerLeftPosition: second,
          oneMarkerPressed: pressed === 0,
          twoMarkerPressed: pressed === 1
        })}
      {/* Touch positions have to be relative to this view, so its children don't receive touches. */}
      <View {...handlers} style={[coreStyles.container, props.containerStyle, styles.touched]}>
        <View style={coreStyles.fullTrack}>
          <View style={[coreStyles.track, props.trackStyle, { width: sliderLength }]} />
          <View
            style={[
              coreStyles.track,
              props.trackStyle,
              coreStyles.selectedTrack,
              props.selectedStyle,
              second === undefined ? { left: 0, width: first } : { left: first, width: second - first }
            ]}
          />
          {settings.showSteps &&
            stepsAs.map((step, index) => (
              <StepMarker
                key={step.index}
                step={step}
                index={index}
                stepLength={stepLength}
                sliderLength={sliderLength}
                value={min + ((max - min) * index) / Math.max(stepsAs.length - 1, 1)}
                optionsCount={stepsAs.length}
                showStepMarkers={settings.showStepMarkers}
                showStepLabels={settings.showStepLabels}
                displayStartEndLabel={props.displayStartEndLabel}
                adCreditsEnabled={settings.adCreditsEnabled}
                stepStyle={props.stepStyle}
                stepMarkerStyle={props.stepMarkerStyle}
                stepLabelStyle={props.stepLabelStyle}
              />
            ))}
        </View>
        {positions.map((position, index) => {
          const enabled = index === 0 ? settings.enabledOne : settings.enabledTwo
          return (
            <SliderThumb
              // biome-ignore lint/suspicious/noArrayIndexKey: markers have no ID, and keep their order
              key={index}
              label={props.accessibilityLabel}
              text={props.textOf?.(values[index]!)}
              value={values[index]!}
              min={min}
              max={max}
              enabled={enabled}
              moveBy={steps => moveBy(index, steps)}
              style={[
                coreStyles.markerContainer,
                pressed === index && coreStyles.topMarkerContainer,
                { left: position - 24 + settings.markerOffsetX, top: 1 + settings.markerOffsetY }
              ]}
            >
              <Marker
                enabled={enabled}
                pressed={pressed === index}
                markerStyle={props.markerStyle}
                pressedMarkerStyle={props.pressedMarkerStyle}
                disabledMarkerStyle={props.disabledMarkerStyle}
              />
            </SliderThumb>
          )
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // Let the page scroll when a finger moves up or down.
  touched: { pointerEvents: 'box-only', ...webProps({ touchAction: 'pan-y', userSelect: 'none' }) }
})
