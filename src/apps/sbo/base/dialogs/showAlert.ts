import { Alert, type AlertButton, type AlertOptions, Platform } from 'react-native'
import { BehaviorSubject } from 'rxjs'

export interface Dialog {
  title: string
  message?: string
  buttons?: AlertButton[]
  options?: AlertOptions
}

/** What is asked in browsers, which have no dialogs of the phone's own. The first one is shown. */
export const dialogs = new BehaviorSubject<readonly Dialog[]>([])

/** Where the phone keeps the order of the buttons, the way out comes first, as on iPhones. */
const wayOutFirst = (buttons: AlertButton[]) => [
  ...buttons.filter(({ style }) => style === 'cancel'),
  ...buttons.filter(({ style }) => style !== 'cancel')
]

/** Says or asks something above whatever is open. It takes what `Alert.alert` takes. */
export function showAlert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void {
  const ordered = Platform.OS === 'ios' ? buttons : buttons && wayOutFirst(buttons)
  if (Platform.OS === 'web') dialogs.next([...dialogs.value, { title, message, buttons: ordered, options }])
  else Alert.alert(title, message, ordered, options)
}
