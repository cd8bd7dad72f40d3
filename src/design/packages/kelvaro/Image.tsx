/*
 * Wraps the expo-image component with a plain string id and a default fit of "cover".
 */
import { injectViewId } from '@platform/injectViewId'
import { Image as PlatformImage, type ImageProps as PlatformImageProps } from 'expo-image'

interface ImageProps extends Omit<PlatformImageProps, 'id'> {
  id?: string
}

/**
 * A string source becomes a `uri` object. The remaining props come last, so they override.
 */
export const Image = ({ source, id, alt, contentFit = 'cover', ...rest }: ImageProps) => (
  <PlatformImage
    // Browsers are told of `alt` in this way only.
    accessibilityLabel={alt}
    {...injectViewId(id)}
    source={typeof source === 'string' ? { uri: source } : source}
    contentFit={contentFit}
    {...rest}
  />
)
