import { UserAgent } from '@platform/UserAgent'
import { type ImageProps, Image as PlatformImage } from 'expo-image'
import { Platform } from 'react-native'
import { Application } from '../../base/services/Application'

const headers = { 'User-Agent': `${UserAgent}; sbo-pro; android; ${Application.version}` }

/** Browsers name themselves, and allow no other name. */
const isRemote = (source: ImageProps['source']) =>
  Platform.OS !== 'web' && typeof source === 'object' && source !== null && 'uri' in source

/** Requests for pictures name the app as the service expects it. */
export const Image = ({ source, ...rest }: ImageProps) => (
  <PlatformImage
    accessibilityLabel={rest.alt ?? ''}
    {...rest}
    source={isRemote(source) ? { ...(source as object), headers } : source}
  />
)
