import { Image, type ImageProps } from './Image'
import { injectUserAgent } from './injectUserAgent'

export const VimbleImage = ({ src, fallback, ...rest }: ImageProps) => (
  <Image {...rest} src={injectUserAgent(src)} fallback={injectUserAgent(fallback)} />
)
