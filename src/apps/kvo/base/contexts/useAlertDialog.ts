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
  /** Buttons in display order. */
  buttons?: AlertDialogButton[]
  configs?: {
    title?: { textStyle?: StyleProp<TextStyle> }
    /** Formatting for part of the description, and whether to show a warning icon above the title. */
    description?: Partial<ParsePattern> & { isWarningIconVisible?: boolean }
    /** Shows the buttons in a column, in reverse order, or without capitalising their texts. */
    buttons?: { isColum?: boolean; isReverse?: boolean; isNotUppercase?: boolean }
  }
}

export interface AlertDialog {
  /** Shows a dialog in place of any that is open. */
  show(content: AlertDialogContent): void
  close(options?: object): void
}

export const alertDialogContext = createContext<AlertDialog>({ show: NOOP, close: NOOP })

export const useAlertDialog = () =>
  useRequiredContext(alertDialogContext, 'useAlertDialog must be used within a AlertDialogProvider.')
