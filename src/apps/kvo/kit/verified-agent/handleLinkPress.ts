import { Linking } from 'react-native'

/** Opens a link in whatever app takes it, if any. */
export const handleLinkPress = (link: string): void => void Linking.openURL(link).catch(() => undefined)
