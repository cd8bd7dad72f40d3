import { OverlayLayoutInput } from '@vimble/select-field/OverlayLayoutInput'
import type { ModalProps, StyleProp, ViewStyle } from 'react-native'

interface OverlayModalProps extends ModalProps {
  /** Called for presses outside the children. */
  onDismissable?: () => void
  /** Without a style, the backdrop is invisible. */
  backdropStyle?: StyleProp<ViewStyle>
}

/** Modal window for a tooltip. */
export const OverlayModal = (props: OverlayModalProps) => (
  <OverlayLayoutInput {...props} backdropTestID="tooltip-backdrop" />
)
