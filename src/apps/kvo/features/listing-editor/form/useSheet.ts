import { type Ref, useImperativeHandle, useState } from 'react'
import { Keyboard, Platform } from 'react-native'
import type { FieldFocus } from './FieldProps'

/** State of a field's bottom sheet, which opens when the field gets the focus. */
export function useSheet(ref?: Ref<FieldFocus>) {
  const [isOpen, setOpen] = useState(false)
  const open = () => {
    setOpen(true)
    // On Android, wait before dismissing the keyboard. Otherwise, the bottom sheet would close again, too.
    if (Platform.OS === 'android') setTimeout(Keyboard.dismiss, 100)
    else Keyboard.dismiss()
  }
  useImperativeHandle(ref, () => ({ focus: open }))
  return { isOpen, open, close: () => setOpen(false) }
}
