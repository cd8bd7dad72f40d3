import { PressGuard } from '@vimble/front/PressGuard'
import { useVimble } from '@vimble/packages/kelvaro'
import { BottomShelf } from '@vimble/packages/kelvaro/BottomShelf'
import type { ComponentProps, ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { BottomModalView } from '../bottom-sheet/BottomModalView'

interface ConfirmationModalProps extends ComponentProps<typeof BottomShelf> {
  isVisible: boolean
  title: string
  /** Called when the sheet closes for any reason. Set `isVisible` to false here. */
  onClosePress: () => void
  onBackButtonPress?: () => void
  children?: ReactNode
}

/** Bottom sheet that asks for confirmation. */
export function ConfirmationModal({
  isVisible,
  title,
  onClosePress,
  onBackButtonPress,
  children,
  style,
  ...shelf
}: ConfirmationModalProps) {
  const { spacing } = useVimble()
  return (
    <BottomModalView
      id={shelf.id}
      isVisible={isVisible}
      title={title}
      onClosePress={onClosePress}
      onDismiss={onClosePress}
      onBackButtonPress={onBackButtonPress}
      scrollable={false}
    >
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.content}>
        {children}
      </ScrollView>
      {/* Undo the padding of the card's body, so that the buttons reach from edge to edge. */}
      <View style={{ marginTop: spacing('x4'), marginHorizontal: -spacing('x4'), marginBottom: -spacing('x4') }}>
        <BottomShelf {...shelf} style={style} />
        <PressGuard resetKey={shelf.primaryLabel} />
      </View>
    </BottomModalView>
  )
}

const styles = StyleSheet.create({ content: { flexGrow: 0 } })
