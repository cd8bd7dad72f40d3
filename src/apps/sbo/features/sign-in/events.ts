import { DeviceEventEmitter } from 'react-native'
import type { TokenMap } from '../../base/sign-in/Authenticator'
import type { UserRecord } from '../../base/user/UserRecord'

export const ON_LOGIN_SUCCESS_EVENT = 'onLoginSuccess'
export const POST_LOGIN_EVENT = 'postLogin'

interface Payloads {
  /** Emitted when the accounts service has accepted the login. */
  [ON_LOGIN_SUCCESS_EVENT]: TokenMap
  /** Emitted when the app has checked that the agent has access. */
  [POST_LOGIN_EVENT]: UserRecord
}

export const post = <E extends keyof Payloads>(event: E, payload: Payloads[E]): void =>
  DeviceEventEmitter.emit(event, payload)

/** Adds a listener for an event. Returns a function that removes the listener. */
export function listen<E extends keyof Payloads>(event: E, listener: (payload: Payloads[E]) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(event, listener)
  return () => subscription.remove()
}
