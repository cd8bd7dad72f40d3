import { Image as PlatformImage, type ImageProps as PlatformImageProps } from 'expo-image'

export interface PictureProps extends Omit<PlatformImageProps, 'id'> {
  id?: string
}

interface Differences {
  /** Returns the props that depend on the image's test ID. */
  propsOf: (id?: string) => Partial<PlatformImageProps>
}

/** Creates an image that fills its frame. A string as `source` is a URL. */
export const createPicture =
  ({ propsOf }: Differences) =>
  ({ source, id, alt = '', contentFit = 'cover', ...rest }: PictureProps) => (
    <PlatformImage
      // In browsers, `alt` only works this way. Without a text, the image is decorative.
      accessibilityLabel={alt}
      {...propsOf(id)}
      source={typeof source === 'string' ? { uri: source } : source}
      contentFit={contentFit}
      {...rest}
    />
  )
