import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { observable } from 'mobx'
import { LOGIN_STACK, MAIN_MODALS, NET_INFO, ONBOARDING } from '../../base/constants/screenNames'
import type { Screens } from '../../kit/navigation/createScreenStack'

type LoginModule = typeof import('../../features/login/LoginStack')

/** Sign-in screens. They are part of the main bundle, but their code only runs when they first render. */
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

/** Screens outside the main navigation. Features add theirs when the code for signed-in agents loads. */
export const rootScreens = observable.box<Screens>(
  {
    [LOGIN_STACK]: { component: LoginStack },
    [MAIN_MODALS]: { component: MainModals },
    [NET_INFO]: { component: NetInfoScreen },
    [ONBOARDING]: { component: OnboardingScreen }
  },
  { deep: false }
)
