import { Alert, type AlertButton, type AlertOptions, Platform } from 'react-native'
import { BehaviorSubject } from 'rxjs'

export interface Dialog {
  title: string
  message?: string
  buttons?: AlertButton[]
  options?: AlertOptions
}

/** Queue of open dialogs in browsers, which have no native alerts. Only the first dialog is visible. */
export const dialogs = new BehaviorSubject<readonly Dialog[]>([])

/** Puts the cancel button first. iOS does this by itself. */
const cancelFirst = (buttons: AlertButton[]) => [
  ...buttons.filter(({ style }) => style === 'cancel'),
  ...buttons.filter(({ style }) => style !== 'cancel')
]

/** Shows an alert above all screens and modals. Takes the same arguments as `Alert.alert`. */
export function showAlert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void {
  const ordered = Platform.OS === 'ios' ? buttons : buttons && cancelFirst(buttons)
  if (Platform.OS === 'web') dialogs.next([...dialogs.value, { title, message, buttons: ordered, options }])
  else Alert.alert(title, message, ordered, options)
}
