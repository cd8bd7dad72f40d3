import { late } from '@vimble/foundation/late'
import { LOGIN_STACK, MAIN_MODALS, NET_INFO } from '../constants/screenNames'
import type { Screens } from './createScreenStack'

type Login = typeof import('../screens/login/LoginStack')

/** The agent gets one of these two first. The sign-in comes with the app's first script, but runs only if it is drawn. */
export const LoginStack = late(async () => (require('../screens/login/LoginStack') as Login).LoginStack)
export const MainModals = late(async () => (await import('./MainModals')).MainModals)

export const NetInfoScreen = late(async () => (await import('../screens/net-info/NetInfoScreen')).NetInfoScreen)

/** Screens that have nothing of the main navigation around them. */
export const rootScreens: Screens = {
  [LOGIN_STACK]: { component: LoginStack },
  [MAIN_MODALS]: { component: MainModals },
  [NET_INFO]: { component: NetInfoScreen }
}
