import { createContext, type ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { NOOP } from '../constants/common'
import type { ParsePattern } from './ParsePattern'
import { useProvided } from './useProvided'

interface AlertDialogButton {
  text: string
  onPress?: () => void
  textStyle?: StyleProp<TextStyle>
}

export interface AlertDialogContent {
  title?: string
  description?: string | (() => ReactNode)
  subDescription?: string | (() => ReactNode)
  /** In the order in which they are shown. */
  buttons?: AlertDialogButton[]
  configs?: {
    title?: { textStyle?: StyleProp<TextStyle> }
    /** A passage of the description in a style of its own, and a warning sign beside the title. */
    description?: Partial<ParsePattern> & { isWarningIconVisible?: boolean }
    /** In a column, in the opposite order, with their texts as they are written. */
    buttons?: { isColum?: boolean; isReverse?: boolean; isNotUppercase?: boolean }
  }
}

export interface AlertDialog {
  /** Takes the place of the dialog that is open. */
  show(content: AlertDialogContent): void
  close(options?: object): void
}

export const alertDialogContext = createContext<AlertDialog>({ show: NOOP, close: NOOP })

export const useAlertDialog = () =>
  useProvided(alertDialogContext, 'useAlertDialog must be used within a AlertDialogProvider.')
