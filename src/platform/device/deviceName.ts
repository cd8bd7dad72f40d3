import Constants from 'expo-constants'

/** Returns the name that the owner gave the phone, or the name of the browser. */
export const deviceName = (): string => Constants.deviceName ?? ''
