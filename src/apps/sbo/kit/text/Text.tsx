import { textFor } from '@vimble/text/LiveText'
import type { TextProps } from 'react-native'

/** The text of the flavour's own screens. It keeps its size, whatever the phone's text size is. */
export function Text(props: TextProps) {
  const PlatformText = textFor(props)
  return <PlatformText {...props} allowFontScaling={false} />
}
