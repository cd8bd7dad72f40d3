import type { ComponentProps } from 'react'
import { OverlayLayoutInput } from '../select-field/OverlayLayoutInput'

type OverlayModalProps = Omit<ComponentProps<typeof OverlayLayoutInput>, 'backdropTestID'>

/** The window above the screen in which a popover stands. */
export const OverlayModal = (props: OverlayModalProps) => (
  <OverlayLayoutInput {...props} backdropTestID="popover-backdrop" />
)
