import { Platform } from 'react-native'
import { application } from './application'
import { openOutside } from './outsideLinks'
import { settings } from './settings'

/** Opens the page of the phone's store where the newest app can be had. */
export const installNewestApp = (): Promise<unknown> =>
  openOutside(Platform.OS === 'android' ? `market://details?id=${application.id}` : settings.appleStorePage)
