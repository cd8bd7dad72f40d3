import type { NavigatorScreenParams } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'

export interface AuthRoutes {
  [route: string]: object | undefined
  Login: undefined
  ForgotPassword: undefined
}

export interface SignInRoutes {
  [route: string]: object | undefined
  Landing: undefined
  Auth: NavigatorScreenParams<AuthRoutes> | undefined
}

export type LandingNavigation = NativeStackNavigationProp<SignInRoutes, 'Landing'>
export type AuthNavigation = NativeStackNavigationProp<AuthRoutes>
