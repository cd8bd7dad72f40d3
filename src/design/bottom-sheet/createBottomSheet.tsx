import { type Ref, useId, useImperativeHandle, useState } from 'react'
import { createFamilyContext } from '../foundation/createFamilyContext'
import type { Foundation } from '../foundation/createFoundation'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { createActionFooter, type SheetButton } from './createActionFooter'
import { createBottomSheetParts } from './createBottomSheetParts'
import { createSheet, type SheetProps } from './createSheet'
import type { SheetContext } from './SheetContext'

export interface BottomSheetHandle {
  open: () => void
  close: () => void
}

export interface BottomSheetProps extends SheetProps, Pick<SheetContext, 'isHorizontal'> {
  ref?: Ref<BottomSheetHandle>
  /** Called when the user drags the sheet down, presses outside it or goes back. */
  onDismiss?: () => void
}

function createFamily(foundation: Foundation) {
  const [BottomSheetProvider, useBottomSheet, useSurroundingSheet] = createFamilyContext<SheetContext>(
    'useBottomSheet must be used within a BottomSheetProvider'
  )
  const OpenSheet = createSheet(foundation)

  /**
   * Bottom sheet that the screen opens and closes through a `ref`. The content is only rendered while the sheet is
   * visible.
   */
  function BottomSheetLayout({ ref, onDismiss, isHorizontal, children, ...rest }: BottomSheetProps) {
    const [isOpen, setOpen] = useState(false)
    const [isOnScreen, setOnScreen] = useState(false)
    const titleID = useId()
    if (isOpen && !isOnScreen) setOnScreen(true)

    useImperativeHandle(ref, () => ({ open: () => setOpen(true), close: () => setOpen(false) }), [])

    function dismiss() {
      if (!isOpen) return
      setOpen(false)
      onDismiss?.()
    }

    if (!isOnScreen) return null
    return (
      <OpenSheet {...rest} titleID={titleID} isOpen={isOpen} dismiss={dismiss} onHidden={() => setOnScreen(false)}>
        <BottomSheetProvider isHorizontal={isHorizontal} titleID={titleID}>
          {children}
        </BottomSheetProvider>
      </OpenSheet>
    )
  }

  const { BottomSheetHeader, BottomSheetBody, BottomSheetFooter } = createBottomSheetParts(
    foundation,
    useSurroundingSheet
  )
  const parts = {
    Header: BottomSheetHeader,
    Body: BottomSheetBody,
    Footer: BottomSheetFooter,
    displayName: 'BottomSheet'
  }
  return { BottomSheetLayout, parts, BottomSheetProvider, useBottomSheet }
}

export function createBottomSheet(foundation: Foundation) {
  const { BottomSheetLayout, parts } = createFamily(foundation)
  return withStaticProperties(BottomSheetLayout, parts)
}

/** Creates a bottom sheet whose footer renders its buttons from props. */
export function createBottomSheetWithActions(foundation: Foundation, Button: SheetButton) {
  const { BottomSheetLayout, parts, BottomSheetProvider, useBottomSheet } = createFamily(foundation)
  const Footer = createActionFooter(foundation, Button, useBottomSheet)
  return {
    BottomSheet: withStaticProperties(BottomSheetLayout, { ...parts, Footer }),
    BottomSheetProvider,
    useBottomSheet
  }
}
