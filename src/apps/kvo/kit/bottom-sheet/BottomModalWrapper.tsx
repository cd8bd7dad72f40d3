import { useEffectEvent } from '@platform/useEffectEvent'
import { type ReactNode, useEffect, useState } from 'react'
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Destination } from './Destination'
import { Gateway } from './Gateway'
import { SheetFrame } from './SheetFrame'

export interface BottomModalWrapperProps {
  isVisible?: boolean
  /** The sheet has gone, whoever closed it: turn `isVisible` off here. */
  onDismiss?: () => void
  /** The back button of the phone or the browser, or Escape, has closed it. */
  onBackButtonPress?: () => void
  /** Hears 0 when the sheet opens, and -1 when it has gone. */
  onChange?: (index: number) => void
  backdropOpacity?: number
  /** Content that is higher than the window scrolls. Without it the content sees to that. */
  scrollable?: boolean
  /** The element that names the sheet. */
  titleID?: string
  contentStyle?: StyleProp<ViewStyle>
  testID?: string
  children?: ReactNode
}

/** A sheet above every screen, as high as its content, which draws its own ground. */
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
  const [isDrawn, setDrawn] = useState(isVisible)
  // The agent may close it before its owner does.
  const [isDismissed, setDismissed] = useState(false)
  const isOpen = isVisible && !isDismissed
  if (isOpen && !isDrawn) setDrawn(true)
  if (isDismissed && !isVisible) setDismissed(false)

  const tellOpen = useEffectEvent(() => onChange?.(0))
  useEffect(() => {
    if (isOpen) tellOpen()
  }, [isOpen])

  if (!isDrawn) return null
  const dismiss = () => setDismissed(true)
  return (
    <Gateway into={Destination.App}>
      <SheetFrame
        isVisible={isOpen}
        backdropOpacity={backdropOpacity}
        titleID={titleID}
        onPressBeside={dismiss}
        onBack={() => {
          dismiss()
          onBackButtonPress?.()
        }}
        onHidden={() => {
          setDrawn(false)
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
