import { Platform } from 'react-native'

/** Returns the props in browsers, and undefined on phones. For props that React Native's types lack. */
export const webProps = (props: object) => (Platform.OS === 'web' ? props : undefined)
