import { textFor } from '@vimble/text/LiveText'
import type { TextProps } from 'react-native'

/** Text for Sembrio's own screens. Ignores the phone's font size setting. */
export function Text(props: TextProps) {
  const PlatformText = textFor(props)
  return <PlatformText {...props} allowFontScaling={false} />
}
