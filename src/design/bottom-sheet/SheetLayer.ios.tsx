import { StyleSheet, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import type { SheetLayerProps } from './SheetLayer'

/**
 * Covers the whole screen, above everything else. Not a modal window: an iPhone drops the photo picker
 * that a sheet's button opens when such a window closes beneath it.
 */
export const SheetLayer = ({ children, onBack }: SheetLayerProps) => (
  <FullWindowOverlay>
    <View accessibilityViewIsModal onAccessibilityEscape={onBack} style={StyleSheet.absoluteFill}>
      {children}
    </View>
  </FullWindowOverlay>
)
