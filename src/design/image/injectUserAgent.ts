import { UserAgent } from '@platform/UserAgent'
import { Platform } from 'react-native'
import type { Picture } from './Image'

/** Requests for pictures name the app as its other requests do. A browser names itself and allows no other name. */
export function injectUserAgent(picture?: Picture): Picture | undefined {
  if (Platform.OS === 'web') return picture
  const source = typeof picture === 'string' ? { uri: picture } : picture
  if (typeof source !== 'object' || !source?.uri?.startsWith('http')) return picture
  return { ...source, headers: { ...source.headers, 'User-Agent': UserAgent } }
}
