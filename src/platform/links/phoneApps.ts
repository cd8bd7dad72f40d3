import { startActivityAsync } from 'expo-intent-launcher'
import { openSettings } from 'expo-linking'
import { Platform } from 'react-native'
import { openExternally } from './outsideLinks'

const succeeds = (action: Promise<unknown>): Promise<boolean> =>
  action.then(
    () => true,
    () => false
  )

/** Opens the phone's e-mail app. Browsers can only open a new message. */
export const openEmailApp = (): Promise<boolean> =>
  Platform.OS === 'android'
    ? succeeds(startActivityAsync('android.intent.action.MAIN', { category: 'android.intent.category.APP_EMAIL' }))
    : openExternally(Platform.OS === 'ios' ? 'message:' : 'mailto:')

/** Opens the app's page in the phone's settings, where notifications can be allowed. */
export const openPhoneSettings = (): Promise<boolean> => succeeds(openSettings())
