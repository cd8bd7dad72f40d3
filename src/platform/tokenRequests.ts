import { NativeEventEmitter, NativeModules } from 'react-native'

/** The phone's own side signs requests, too, and asks for the access token. Builds without such a side never ask. */
export const tokenRequests = {
  answer(token: string): () => void {
    const { KVOAuth } = NativeModules
    if (!KVOAuth) return () => {}
    const subscription = new NativeEventEmitter(KVOAuth).addListener('requestAuthData', () =>
      KVOAuth.setData(token, 'access_token')
    )
    return () => subscription.remove()
  }
}
