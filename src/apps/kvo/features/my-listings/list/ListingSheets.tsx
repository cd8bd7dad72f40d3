import { type ComponentType, createContext, type ReactNode, useContext, useState } from 'react'
import { NOOP } from '../../../base/constants/common'

/** Props of all bottom sheets for listings. A sheet stays mounted while it closes. */
export interface SheetProps {
  isVisible: boolean
  onClose: () => void
}

interface Sheets {
  /** Opens a bottom sheet, which replaces the open one. */
  open<P extends object>(Sheet: ComponentType<P & SheetProps>, props: P): void
  close(): void
}

interface OpenSheet {
  Sheet: ComponentType<SheetProps>
  props: object
  isVisible: boolean
}

const sheetsContext = createContext<Sheets>({ open: NOOP, close: NOOP })

/**
 * Returns functions that open and close bottom sheets. The screen renders the sheets, because the card that opened one
 * may unmount, or show another listing.
 */
export const useListingSheets = () => useContext(sheetsContext)

export function ListingSheets({ children }: { children: ReactNode }) {
  const [sheet, setSheet] = useState<OpenSheet>()
  const [opened, setOpened] = useState(0)
  const [controller] = useState<Sheets>(() => ({
    open(Sheet, props) {
      setSheet({ Sheet: Sheet as ComponentType<SheetProps>, props, isVisible: true })
      setOpened(count => count + 1)
    },
    close: () => setSheet(current => current && { ...current, isVisible: false })
  }))
  // A late response must not close a sheet that was opened since.
  const close = () =>
    setSheet(current => (current?.props === sheet?.props && current ? { ...current, isVisible: false } : current))
  return (
    <sheetsContext.Provider value={controller}>
      {children}
      {sheet && <sheet.Sheet key={opened} {...sheet.props} isVisible={sheet.isVisible} onClose={close} />}
    </sheetsContext.Provider>
  )
}
