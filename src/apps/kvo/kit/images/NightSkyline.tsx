import { drawPath } from '@vimble/icons/drawPath'
import { StyleSheet, useWindowDimensions, View } from 'react-native'

const towers =
  'M10 300V200h40V300zM56 300V160h36V300zM98 300V214h30V300zM134 300V140h52V300zM192 300V190h34V300zM232 300V120h44V300zM282 300V180h34V300zM322 300V150h48V300z'
const moon = 'M254 84a46 46 0 1 0 92 0a46 46 0 1 0 -92 0z'
const frame = { viewBox: '0 0 388 300', width: '100%', height: 300, preserveAspectRatio: 'xMidYMax meet' }

/** Background with a moon and a skyline. Only rendered on tall screens. */
export function NightSkyline() {
  if (useWindowDimensions().height < 660) return null
  return (
    <>
      <View style={styles.layer}>{drawPath(moon, { ...frame, fill: 'rgba(255, 255, 255, 0.1)' })}</View>
      <View style={styles.layer}>{drawPath(towers, { ...frame, fill: 'rgba(0, 0, 0, 0.1)' })}</View>
    </>
  )
}

const styles = StyleSheet.create({
  // Extends below the parent, where the houses of `Street` cover the bottom of the skyline.
  layer: { position: 'absolute', left: 0, right: 0, bottom: -72, pointerEvents: 'none' }
})
