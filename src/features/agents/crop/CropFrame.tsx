import { StyleSheet, View } from 'react-native'
import type { Rectangle, Size } from './cropGeometry'

const third = '33.33%'
const twoThirds = '66.66%'

/** Darkens what will be cut off, and shows a rule-of-thirds grid on the rest. */
export function CropFrame({ frame: { x, y, width, height }, area }: { frame: Rectangle; area: Size }) {
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.overlay]}>
      <View style={[styles.dark, { top: 0, left: 0, right: 0, height: y }]} />
      <View style={[styles.dark, { top: y + height, left: 0, right: 0, bottom: 0 }]} />
      <View style={[styles.dark, { top: y, left: 0, width: x, height }]} />
      <View style={[styles.dark, { top: y, left: x + width, width: area.width - x - width, height }]} />
      <View testID="crop-frame" style={[styles.frame, { left: x, top: y, width, height }]}>
        <View style={[styles.line, styles.vertical, { left: third }]} />
        <View style={[styles.line, styles.vertical, { left: twoThirds }]} />
        <View style={[styles.line, styles.horizontal, { top: third }]} />
        <View style={[styles.line, styles.horizontal, { top: twoThirds }]} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  overlay: { pointerEvents: 'none' },
  dark: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  frame: { position: 'absolute', borderWidth: 2, borderColor: '#ffffff' },
  line: { position: 'absolute', backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  vertical: { top: 0, bottom: 0, width: 1 },
  horizontal: { left: 0, right: 0, height: 1 }
})
