import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import type {
  CUSTOMER_SUPPORT,
  FORGOT_PASSWORD,
  LOGIN,
  LOGIN_STACK,
  MESSAGE_US,
  MFA,
  ONBOARDING,
  YOUR_MESSAGE
} from '../../base/constants/screenNames'
import type { Failure } from '../../stores/auth/types'

interface MessageParams {
  /** Called when the agent returns after sending a message. */
  goingBackCSScreenWithSuccess?: () => void
}

export type LoginRoutes = {
  /** `failure`: why the account can't use the app, although the sign-in code was right. */
  [LOGIN]: { failure?: Failure | null } | undefined
  [FORGOT_PASSWORD]: undefined
  [MFA]: undefined
  [CUSTOMER_SUPPORT]: undefined
  [MESSAGE_US]: MessageParams | undefined
  [YOUR_MESSAGE]: MessageParams | undefined
}

export type LoginNavigation = NativeStackNavigationProp<LoginRoutes>

declare module '../../base/navigation/Routes' {
  interface Routes extends LoginRoutes {
    [LOGIN_STACK]: undefined
    /** Onboarding after an agent's first sign-in. */
    [ONBOARDING]: undefined
  }
}
