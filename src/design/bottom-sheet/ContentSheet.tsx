import { useContext } from 'react'
import { ScrollView, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { SlideUpLayer, type SlideUpLayerProps } from './SlideUpLayer'

export interface ContentSheetProps extends Omit<SlideUpLayerProps, 'onBack' | 'onPressOutside'> {
  /** Called when the agent presses outside the sheet or goes back. The screen then has to set `isVisible` to false. */
  onDismiss: () => void
  /** Scrolls content that is higher than the window. Leave it out if the content scrolls by itself. */
  scrollable?: boolean
}

/** Bottom sheet that is as high as its content. It has no background: the content renders its own card. */
export function ContentSheet({ onDismiss, scrollable = false, testID, style, children, ...rest }: ContentSheetProps) {
  const insets = useContext(SafeAreaInsetsContext)
  const content = { testID, children }
  return (
    <SlideUpLayer {...rest} onBack={onDismiss} onPressOutside={onDismiss} style={{ marginTop: insets?.top }}>
      {scrollable ? (
        <ScrollView
          {...content}
          keyboardShouldPersistTaps="handled"
          style={{ flexGrow: 0 }}
          contentContainerStyle={[{ paddingBottom: insets?.bottom }, style]}
        />
      ) : (
        <View {...content} style={[{ flexShrink: 1, paddingBottom: insets?.bottom }, style]} />
      )}
    </SlideUpLayer>
  )
}
