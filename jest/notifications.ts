/**
 * Hands out numbered push tokens: a request returns nothing itself, but passes the current token
 * to each registered listener, and each withdrawal raises the number for later requests.
 */
type TokenListener = (token: { data: string }) => void

const listeners = new Set<TokenListener>()

/** Stand-in for `expo-notifications`, on a phone that gets the token "phone 1", and another one after each withdrawal. */
let count = 1

export const addPushTokenListener = (listener: TokenListener) => listeners.add(listener)
// Needs `globalThis.expo.modules` to exist when this module loads.
Object.assign(globalThis.expo.modules, {
  ExpoPushTokenManager: {
    async getDevicePushTokenAsync() {
      for (const listener of listeners) listener({ data: `phone ${count}` })
    }
  }
})
export async function unregisterForNotificationsAsync() {
  // Listeners aren't told now. After the first withdrawal, the next request gives them "phone 2".
  count += 1
}

export const AndroidImportance = {}
export const getPermissionsAsync = async () => ({ granted: true })
export const requestPermissionsAsync = getPermissionsAsync
export const getLastNotificationResponse = () => null
export const clearLastNotificationResponse = () => undefined
export const dismissAllNotificationsAsync = async () => undefined
export const setNotificationHandler = () => undefined
export const addNotificationReceivedListener = () => undefined
export const addNotificationResponseReceivedListener = () => undefined
