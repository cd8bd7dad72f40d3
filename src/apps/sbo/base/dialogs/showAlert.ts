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

/** Says or asks something above whatever is open. It takes what `Alert.alert` takes. */
export function showAlert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void {
  if (Platform.OS === 'web') dialogs.next([...dialogs.value, { title, message, buttons, options }])
  else Alert.alert(title, message, buttons, options)
}
