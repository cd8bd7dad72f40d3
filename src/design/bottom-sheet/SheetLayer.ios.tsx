import { useEffect } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import { useWindow } from '../front/windows'
import type { SheetLayerProps } from './SheetLayerProps'

/**
 * Covers the whole screen, above everything else. Not a modal window: an iPhone drops the photo picker
 * that a sheet's button opens when such a window closes beneath it.
 */
export function SheetLayer({ children, onBack }: SheetLayerProps) {
  useWindow(onBack)
  // A window would do so by itself.
  useEffect(() => Keyboard.dismiss(), [])
  return (
    <FullWindowOverlay>
      <View accessibilityViewIsModal onAccessibilityEscape={onBack} style={styles.layer}>
        {children}
      </View>
    </FullWindowOverlay>
  )
}

// While the sheet goes away, touches reach the screen behind it.
const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } })
