import { type ComponentType, useEffect, useRef } from 'react'
import { ScrollView, type ViewProps } from 'react-native'
import type { BottomSheetHandle, BottomSheetProps } from '../bottom-sheet/createBottomSheet'
import type { BottomSheetHeaderProps } from '../bottom-sheet/createBottomSheetParts'
import type { ListWindowProps } from './createHandledSelectField'

type Sheet = ComponentType<BottomSheetProps> & {
  Header: ComponentType<BottomSheetHeaderProps>
  Body: ComponentType<ViewProps>
}

/** Creates a select field's list in the design package's bottom sheet. */
export function createSheetList(BottomSheet: Sheet) {
  return function SheetList({ isOpen, onDismiss, title, snapHeight, children }: ListWindowProps) {
    const sheet = useRef<BottomSheetHandle>(null)

    useEffect(() => {
      if (isOpen) sheet.current?.open()
      else sheet.current?.close()
    }, [isOpen])

    return (
      <BottomSheet ref={sheet} snapHeight={snapHeight} onDismiss={onDismiss}>
        <BottomSheet.Header title={title} onPressIcon={onDismiss} />
        <BottomSheet.Body>
          <ScrollView>{children}</ScrollView>
        </BottomSheet.Body>
      </BottomSheet>
    )
  }
}
