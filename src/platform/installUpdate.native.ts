import { Platform } from 'react-native'
import { application } from './application'
import { openExternally } from './outsideLinks'
import { settings } from './settings'

/** Opens the app's page in the App Store or Google Play, where the agent can update the app. */
export const installUpdate = (): Promise<unknown> =>
  openExternally(Platform.OS === 'android' ? `market://details?id=${application.id}` : settings.appleStorePage)
