import { OverlayLayoutInput } from '@vimble/select-field/OverlayLayoutInput'
import type { ModalProps, StyleProp, ViewStyle } from 'react-native'

interface OverlayModalProps extends ModalProps {
  /** Runs at a press beside the children. */
  onDismissable?: () => void
  /** What lies over the screen is invisible without it. */
  backdropStyle?: StyleProp<ViewStyle>
}

/** The window above the screen in which a tip stands. */
export const OverlayModal = (props: OverlayModalProps) => (
  <OverlayLayoutInput {...props} backdropTestID="tooltip-backdrop" />
)
