import { type ModalProps, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ModalWindow } from '../modal/ModalWindow'

interface OverlayLayoutInputProps extends ModalProps {
  /** Called on a press outside the children. */
  onDismissable?: () => void
  /** Without a style, the backdrop is invisible. */
  backdropStyle?: StyleProp<ViewStyle>
  backdropTestID?: string
}

/** A window above the screen, for a floating list. */
export const OverlayLayoutInput = ({
  onDismissable,
  backdropStyle,
  backdropTestID = 'select-field-backdrop',
  children,
  ...rest
}: OverlayLayoutInputProps) => (
  <ModalWindow animationType="fade" {...rest}>
    <Pressable
      testID={backdropTestID}
      accessible={false}
      tabIndex={-1}
      style={StyleSheet.absoluteFill}
      onPress={onDismissable}
    >
      <View style={[StyleSheet.absoluteFill, backdropStyle]} />
    </Pressable>
    {children}
  </ModalWindow>
)
