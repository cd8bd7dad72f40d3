import { Alert, type AlertButton, type AlertOptions, Platform } from 'react-native'
import { BehaviorSubject } from 'rxjs'

export interface Dialog {
  title: string
  message?: string
  buttons?: AlertButton[]
  options?: AlertOptions
}

/** Open dialogs in browsers, which have none of the phone's own. Only the first one is shown. */
export const dialogs = new BehaviorSubject<readonly Dialog[]>([])

/** Puts the cancel button first. iPhones do so by themselves. */
const cancelFirst = (buttons: AlertButton[]) => [
  ...buttons.filter(({ style }) => style === 'cancel'),
  ...buttons.filter(({ style }) => style !== 'cancel')
]

/** Shows an alert above whatever is open. Takes the same arguments as `Alert.alert`. */
export function showAlert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void {
  const ordered = Platform.OS === 'ios' ? buttons : buttons && cancelFirst(buttons)
  if (Platform.OS === 'web') dialogs.next([...dialogs.value, { title, message, buttons: ordered, options }])
  else Alert.alert(title, message, ordered, options)
}
