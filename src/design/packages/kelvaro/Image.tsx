import { injectViewId } from '@platform/injectViewId'
import { Image as PlatformImage, type ImageProps as PlatformImageProps } from 'expo-image'

interface ImageProps extends Omit<PlatformImageProps, 'id'> {
  id?: string
}

export const Image = ({ source, id, contentFit = 'cover', ...rest }: ImageProps) => (
  <PlatformImage
    {...injectViewId(id)}
    source={typeof source === 'string' ? { uri: source } : source}
    contentFit={contentFit}
    {...rest}
  />
)
