import type { ComponentProps } from 'react'
import { OverlayLayoutInput } from '../select-field/OverlayLayoutInput'

type OverlayModalProps = Omit<ComponentProps<typeof OverlayLayoutInput>, 'backdropTestID'>

/** The window that shows a popover above the screen. */
export const OverlayModal = (props: OverlayModalProps) => (
  <OverlayLayoutInput {...props} backdropTestID="popover-backdrop" />
)
