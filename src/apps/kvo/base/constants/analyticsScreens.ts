import type { RouteName } from '../navigation/Routes'
import { CUSTOMER_SUPPORT, FORGOT_PASSWORD, LOGIN, MESSAGE_US, MFA, NET_INFO, YOUR_MESSAGE } from './screenNames'

/** Analytics names of the screens. Features add their own. Screens without a name aren't tracked. */
export const ROUTE_NAME_TO_ANALYTICS_SCREEN: Partial<Record<RouteName, string>> = {
  [LOGIN]: 'Login',
  [FORGOT_PASSWORD]: 'Forgot Password',
  [MFA]: 'Enter Code',
  [CUSTOMER_SUPPORT]: 'Customer Support',
  [MESSAGE_US]: 'Message Us',
  [YOUR_MESSAGE]: 'Your Message',
  [NET_INFO]: 'Connection Problem'
}
