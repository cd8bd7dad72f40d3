import { late } from '@vimble/foundation/late'
import { observable } from 'mobx'
import { LOGIN_STACK, MAIN_MODALS, NET_INFO, ONBOARDING } from '../../base/constants/screenNames'
import type { Screens } from '../../kit/navigation/createScreenStack'

type Login = typeof import('../../features/login/LoginStack')

/** The agent gets one of these two first. The sign-in comes with the app's first script, but runs only if it is drawn. */
export const LoginStack = late(async () => (require('../../features/login/LoginStack') as Login).LoginStack)
export const MainModals = late(async () => (await import('./MainModals')).MainModals)

export const NetInfoScreen = late(async () => (await import('../../features/net-info/NetInfoScreen')).NetInfoScreen)

export const OnboardingScreen = late(
  async () => (await import('../../features/onboarding/OnboardingScreen')).OnboardingScreen
)

/** Screens that have nothing of the main navigation around them. Those of the features join with the signed-in part. */
export const rootScreens = observable.box<Screens>(
  {
    [LOGIN_STACK]: { component: LoginStack },
    [MAIN_MODALS]: { component: MainModals },
    [NET_INFO]: { component: NetInfoScreen },
    [ONBOARDING]: { component: OnboardingScreen }
  },
  { deep: false }
)
