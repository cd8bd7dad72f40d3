import { createContext, type ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { NOOP } from '../constants/common'
import type { ParsePattern } from './ParsePattern'
import { useRequiredContext } from './useRequiredContext'

interface AlertDialogButton {
  text: string
  onPress?: () => void
  textStyle?: StyleProp<TextStyle>
}

export interface AlertDialogContent {
  title?: string
  description?: string | (() => ReactNode)
  subDescription?: string | (() => ReactNode)
  /** In display order. */
  buttons?: AlertDialogButton[]
  configs?: {
    title?: { textStyle?: StyleProp<TextStyle> }
    /** Formats part of the description, and can show a warning icon above the title. */
    description?: Partial<ParsePattern> & { isWarningIconVisible?: boolean }
    /** Shows the buttons in a column, in reverse order, or without capitalising their texts. */
    buttons?: { isColum?: boolean; isReverse?: boolean; isNotUppercase?: boolean }
  }
}

export interface AlertDialog {
  /** Replaces the dialog that is open. */
  show(content: AlertDialogContent): void
  close(options?: object): void
}

export const alertDialogContext = createContext<AlertDialog>({ show: NOOP, close: NOOP })

export const useAlertDialog = () =>
  useRequiredContext(alertDialogContext, 'useAlertDialog must be used within a AlertDialogProvider.')
