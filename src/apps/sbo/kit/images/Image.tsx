import { UserAgent } from '@platform/build/UserAgent'
import { type ImageProps, Image as PlatformImage } from 'expo-image'
import { Platform } from 'react-native'
import { Application } from '../../base/services/Application'

const headers = { 'User-Agent': `${UserAgent}; sbo-pro; android; ${Application.version}` }

/**
 * Returns whether to send custom headers, which only images from a URL need. Browsers don't allow a custom
 * `User-Agent`.
 */
const isRemote = (source: ImageProps['source']) =>
  Platform.OS !== 'web' && typeof source === 'object' && source !== null && 'uri' in source

/** Image that sends the `User-Agent` that the image service expects. */
export const Image = ({ source, ...rest }: ImageProps) => (
  <PlatformImage
    accessibilityLabel={rest.alt ?? ''}
    {...rest}
    source={isRemote(source) ? { ...(source as object), headers } : source}
  />
)
