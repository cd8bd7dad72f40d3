import { Platform } from 'react-native'
import { application } from './application'
import { openExternally } from './outsideLinks'
import { settings } from './settings'

/** Opens the app's page in the phone's store, where it can be updated. */
export const installUpdate = (): Promise<unknown> =>
  openExternally(Platform.OS === 'android' ? `market://details?id=${application.id}` : settings.appleStorePage)
