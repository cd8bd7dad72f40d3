import { UserAgent } from '@platform/build/UserAgent'
import { Platform } from 'react-native'
import type { Picture } from './Image'

/** Adds the app's user agent to an image request, except in browsers, which always send their own. */
export function injectUserAgent(picture?: Picture): Picture | undefined {
  if (Platform.OS === 'web') return picture
  const source = typeof picture === 'string' ? { uri: picture } : picture
  if (typeof source !== 'object' || !source?.uri?.startsWith('http')) return picture
  return { ...source, headers: { ...source.headers, 'User-Agent': UserAgent } }
}
