import { NativeEventEmitter, NativeModules } from 'react-native'

/**
 * Responds to native code that needs the access token to sign its own requests. Does nothing in builds without such
 * code.
 */
export const tokenRequests = {
  respondWith(token: string): () => void {
    const { KVOAuth } = NativeModules
    if (!KVOAuth) return () => {}
    const subscription = new NativeEventEmitter(KVOAuth).addListener('requestAuthData', () =>
      KVOAuth.setData(token, 'access_token')
    )
    return () => subscription.remove()
  }
}
