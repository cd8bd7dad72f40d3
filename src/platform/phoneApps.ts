import { startActivityAsync } from 'expo-intent-launcher'
import { openSettings } from 'expo-linking'
import { Platform } from 'react-native'
import { openOutside } from './outsideLinks'

const succeeds = (action: Promise<unknown>): Promise<boolean> =>
  action.then(
    () => true,
    () => false
  )

/** Opens the phone's e-mail app. A browser can only begin a new message. */
export const openEmailApp = (): Promise<boolean> =>
  Platform.OS === 'android'
    ? succeeds(startActivityAsync('android.intent.action.MAIN', { category: 'android.intent.category.APP_EMAIL' }))
    : openOutside(Platform.OS === 'ios' ? 'message:' : 'mailto:')

/** Opens the app's own page of the phone's settings, where its notifications are allowed. */
export const openPhoneSettings = (): Promise<boolean> => succeeds(openSettings())
