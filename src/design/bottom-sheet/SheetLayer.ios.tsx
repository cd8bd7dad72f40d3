import { useEffect } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import { useOpenModal } from '../front/windows'
import type { SheetLayerProps } from './SheetLayerProps'

/**
 * Covers the whole screen, above everything else. Not a `Modal`: if a sheet's button opens the photo picker, iOS closes
 * the picker together with the modal.
 */
export function SheetLayer({ children, onBack }: SheetLayerProps) {
  useOpenModal(onBack)
  // Unlike a `Modal`, this layer doesn't hide the keyboard by itself.
  useEffect(() => Keyboard.dismiss(), [])
  return (
    <FullWindowOverlay>
      <View accessibilityViewIsModal onAccessibilityEscape={onBack} style={styles.layer}>
        {children}
      </View>
    </FullWindowOverlay>
  )
}

// Lets touches through to the screen behind while the sheet closes.
const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } })
