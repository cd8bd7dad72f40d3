import { GestureRoot } from '@platform/GestureRoot'
import type { ReactNode } from 'react'
import { Modal } from 'react-native'
import { inBrowser } from '../foundation/inBrowser'

export interface SheetLayerProps {
  children: ReactNode
  /** The element that names the sheet. */
  titleID: string
  onShow: () => void
  /** The phone's back button, or Escape. */
  onBack: () => void
}

/** Covers the whole screen, above everything else. */
export const SheetLayer = ({ children, titleID, onShow, onBack }: SheetLayerProps) => (
  <Modal
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    animationType="none"
    onShow={onShow}
    onRequestClose={onBack}
    {...inBrowser({ 'aria-labelledby': titleID })}
  >
    <GestureRoot>{children}</GestureRoot>
  </Modal>
)
