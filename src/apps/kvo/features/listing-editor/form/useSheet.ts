import { type Ref, useImperativeHandle, useState } from 'react'
import { Keyboard, Platform } from 'react-native'
import type { FieldFocus } from './FieldProps'

/** For a field whose value is chosen on a sheet, which opens when the field gets the focus. */
export function useSheet(ref?: Ref<FieldFocus>) {
  const [isOpen, setOpen] = useState(false)
  const open = () => {
    setOpen(true)
    // On Android the keyboard would take the sheet along if it went at the same time.
    if (Platform.OS === 'android') setTimeout(Keyboard.dismiss, 100)
    else Keyboard.dismiss()
  }
  useImperativeHandle(ref, () => ({ focus: open }))
  return { isOpen, open, close: () => setOpen(false) }
}
