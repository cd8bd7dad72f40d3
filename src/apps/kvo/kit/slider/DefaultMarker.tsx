import { injectViewId } from '@platform/react/injectViewId'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

export interface MarkerProps {
  enabled: boolean
  pressed: boolean
  markerStyle?: StyleProp<ViewStyle>
  pressedMarkerStyle?: StyleProp<ViewStyle>
  disabledMarkerStyle?: StyleProp<ViewStyle>
}

/** Default look of a slider's marker. The slider itself handles the touches. */
export const DefaultMarker = ({
  enabled,
  pressed,
  markerStyle,
  pressedMarkerStyle,
  disabledMarkerStyle
}: MarkerProps) => (
  <View
    {...injectViewId('default-marker')}
    style={
      enabled
        ? [styles.marker, markerStyle, pressed && [styles.pressed, pressedMarkerStyle]]
        : [styles.marker, styles.disabled, disabledMarkerStyle]
    }
  />
)

const styles = StyleSheet.create({
  marker: { width: 12, height: 12, borderRadius: 12, backgroundColor: '#0D8675' },
  pressed: { width: 20, height: 20, borderRadius: 20 },
  disabled: { backgroundColor: '#d3d3d3' }
})
