import { useIsFocused } from '@react-navigation/native'
import { useKeepClearOfMessages } from '@vimble/front/useKeepClearOfMessages'
import { type PropsWithChildren, useRef } from 'react'
import { View } from 'react-native'

/** Keeps snackbars from covering buttons that scroll with the form. */
export function SnackbarSafeFooter({ children }: PropsWithChildren) {
  const view = useRef<View>(null)
  useKeepClearOfMessages(view, !useIsFocused())
  return <View ref={view}>{children}</View>
}
