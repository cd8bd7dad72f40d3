import { useEffectEvent } from '@platform/react/useEffectEvent'
import { type ReactNode, useEffect, useState } from 'react'
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Destination } from './Destination'
import { Gateway } from './Gateway'
import { SheetFrame } from './SheetFrame'

export interface BottomModalWrapperProps {
  isVisible?: boolean
  /** Called after the sheet has closed for any reason. Set `isVisible` to false here. */
  onDismiss?: () => void
  /** Called when the sheet closes because of the back button or Escape. */
  onBackButtonPress?: () => void
  /** Called with 0 when the sheet opens, and with -1 after it has closed. */
  onChange?: (index: number) => void
  backdropOpacity?: number
  /** Makes content that is taller than the window scrollable. If false, the content has to scroll itself. */
  scrollable?: boolean
  /** ID of the element that labels the sheet for screen readers. */
  titleID?: string
  contentStyle?: StyleProp<ViewStyle>
  testID?: string
  children?: ReactNode
}

/** Bottom sheet above all screens. It is as high as its content, and has no background of its own. */
export function BottomModalWrapper({
  isVisible = false,
  onDismiss,
  onBackButtonPress,
  onChange,
  backdropOpacity = 0.6,
  scrollable = true,
  titleID,
  contentStyle,
  testID,
  children
}: BottomModalWrapperProps) {
  const [isMounted, setMounted] = useState(isVisible)
  // The agent can close the sheet before the parent sets `isVisible` to false.
  const [isDismissed, setDismissed] = useState(false)
  const isOpen = isVisible && !isDismissed
  if (isOpen && !isMounted) setMounted(true)
  if (isDismissed && !isVisible) setDismissed(false)

  const notifyOpen = useEffectEvent(() => onChange?.(0))
  useEffect(() => {
    if (isOpen) notifyOpen()
  }, [isOpen])

  if (!isMounted) return null
  const dismiss = () => setDismissed(true)
  return (
    <Gateway into={Destination.App}>
      <SheetFrame
        isVisible={isOpen}
        backdropOpacity={backdropOpacity}
        titleID={titleID}
        onPressOutside={dismiss}
        onBack={() => {
          dismiss()
          onBackButtonPress?.()
        }}
        onHidden={() => {
          setMounted(false)
          onChange?.(-1)
          onDismiss?.()
        }}
      >
        {scrollable ? (
          <ScrollView
            testID={testID}
            bounces={false}
            keyboardShouldPersistTaps="handled"
            style={styles.scroll}
            contentContainerStyle={contentStyle}
          >
            {children}
          </ScrollView>
        ) : (
          <View testID={testID} style={[styles.content, contentStyle]}>
            {children}
          </View>
        )}
      </SheetFrame>
    </Gateway>
  )
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { flexShrink: 1 }
})
