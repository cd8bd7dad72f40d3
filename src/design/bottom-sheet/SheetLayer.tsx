import { GestureRoot } from '@platform/input/GestureRoot'
import { webProps } from '../foundation/webProps'
import { ModalWindow } from '../modal/ModalWindow'
import type { SheetLayerProps } from './SheetLayerProps'

/** Covers the whole screen, above everything else. */
export const SheetLayer = ({ children, titleID, onShow, onBack }: SheetLayerProps) => (
  <ModalWindow
    animationType="none"
    skipsCloseGuard
    onShow={onShow}
    onRequestClose={onBack}
    {...webProps({ 'aria-labelledby': titleID })}
  >
    <GestureRoot>{children}</GestureRoot>
  </ModalWindow>
)
