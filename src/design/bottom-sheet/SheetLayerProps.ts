import type { ReactNode } from 'react'

export interface SheetLayerProps {
  children: ReactNode
  /** The element that names the sheet. */
  titleID: string
  onShow?: () => void
  /** The back button of the phone or the browser, or Escape. */
  onBack: () => void
}
