import { Image as PlatformImage, type ImageProps as PlatformImageProps } from 'expo-image'

export interface PictureProps extends Omit<PlatformImageProps, 'id'> {
  id?: string
}

interface Differences {
  /** What follows from the name by which tests find the picture. */
  propsOf: (id?: string) => Partial<PlatformImageProps>
}

/** A picture that fills its frame. A text is taken as its address. */
export const createPicture =
  ({ propsOf }: Differences) =>
  ({ source, id, alt = '', contentFit = 'cover', ...rest }: PictureProps) => (
    <PlatformImage
      // Browsers are told of `alt` in this way only. Without a text the picture is an ornament.
      accessibilityLabel={alt}
      {...propsOf(id)}
      source={typeof source === 'string' ? { uri: source } : source}
      contentFit={contentFit}
      {...rest}
    />
  )
