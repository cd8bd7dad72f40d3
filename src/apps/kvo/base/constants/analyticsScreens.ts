import { CUSTOMER_SUPPORT, FORGOT_PASSWORD, HOME, LOGIN, MESSAGE_US, MFA, NET_INFO, YOUR_MESSAGE } from './screenNames'

/** Under which name analytics knows a screen. One that is missing here is not counted. */
export const ROUTE_NAME_TO_ANALYTICS_SCREEN: Partial<Record<string, string>> = {
  [LOGIN]: 'Login',
  [FORGOT_PASSWORD]: 'Forgot Password',
  [MFA]: 'Enter Code',
  [CUSTOMER_SUPPORT]: 'Customer Support',
  [MESSAGE_US]: 'Message Us',
  [YOUR_MESSAGE]: 'Your Message',
  [NET_INFO]: 'Connection Problem',
  [HOME]: 'Home'
}
