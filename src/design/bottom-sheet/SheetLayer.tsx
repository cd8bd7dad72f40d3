import { GestureRoot } from '@platform/GestureRoot'
import type { ReactNode } from 'react'
import { inBrowser } from '../foundation/inBrowser'
import { ModalWindow } from '../modal/ModalWindow'

export interface SheetLayerProps {
  children: ReactNode
  /** The element that names the sheet. */
  titleID: string
  onShow?: () => void
  /** The back button of the phone or the browser, or Escape. */
  onBack: () => void
}

/** Covers the whole screen, above everything else. */
export const SheetLayer = ({ children, titleID, onShow, onBack }: SheetLayerProps) => (
  <ModalWindow
    animationType="none"
    isQuiet
    onShow={onShow}
    onRequestClose={onBack}
    {...inBrowser({ 'aria-labelledby': titleID })}
  >
    <GestureRoot>{children}</GestureRoot>
  </ModalWindow>
)
