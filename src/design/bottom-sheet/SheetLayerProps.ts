import type { ReactNode } from 'react'

export interface SheetLayerProps {
  children: ReactNode
  /** ID of the element that labels the sheet. */
  titleID: string
  onShow?: () => void
  /** Called on the back button of the phone or browser, and on Escape. */
  onBack: () => void
}
