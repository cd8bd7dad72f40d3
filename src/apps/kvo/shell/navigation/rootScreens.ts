import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { observable } from 'mobx'
import { LOGIN_STACK, MAIN_MODALS, NET_INFO, ONBOARDING } from '../../base/constants/screenNames'
import type { Screens } from '../../kit/navigation/createScreenStack'

type LoginModule = typeof import('../../features/login/LoginStack')

/** The app starts with one of these two. The sign-in is in the app's first script, but only runs if it is rendered. */
export const LoginStack = lazyComponent(
  async () => (require('../../features/login/LoginStack') as LoginModule).LoginStack
)
export const MainModals = lazyComponent(async () => (await import('./MainModals')).MainModals)

export const NetInfoScreen = lazyComponent(
  async () => (await import('../../features/net-info/NetInfoScreen')).NetInfoScreen
)

export const OnboardingScreen = lazyComponent(
  async () => (await import('../../features/onboarding/OnboardingScreen')).OnboardingScreen
)

/** Screens outside the main navigation. Those of the features are added with the code for signed-in agents. */
export const rootScreens = observable.box<Screens>(
  {
    [LOGIN_STACK]: { component: LoginStack },
    [MAIN_MODALS]: { component: MainModals },
    [NET_INFO]: { component: NetInfoScreen },
    [ONBOARDING]: { component: OnboardingScreen }
  },
  { deep: false }
)
