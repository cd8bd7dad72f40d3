import { LOGIN_STACK, MAIN_MODALS, NET_INFO } from '../constants/screenNames'
import { late } from '../support/late'
import type { Screens } from './createScreenStack'

/** The agent gets one of these two first. */
export const LoginStack = late(async () => (await import('../screens/login/LoginStack')).LoginStack)
export const MainModals = late(async () => (await import('./MainModals')).MainModals)

const NetInfoScreen = late(async () => (await import('../screens/net-info/NetInfoScreen')).NetInfoScreen)

/** Screens that have nothing of the main navigation around them. */
export const rootScreens: Screens = {
  [LOGIN_STACK]: { component: LoginStack },
  [MAIN_MODALS]: { component: MainModals },
  [NET_INFO]: { component: NetInfoScreen }
}
