import Constants from 'expo-constants'

/** What the owner calls this phone, or what the browser calls itself. */
export const deviceName = (): string => Constants.deviceName ?? ''
