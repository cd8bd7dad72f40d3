import { Platform } from 'react-native'

/** Returns the props only in browsers, for props that React Native's types lack. */
export const webProps = (props: object) => (Platform.OS === 'web' ? props : undefined)
