import { Platform } from 'react-native'

/** Properties that only browsers know, and the types of React Native do not. */
export const inBrowser = (props: object) => (Platform.OS === 'web' ? props : undefined)
