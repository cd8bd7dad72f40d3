import { textFor } from '@vimble/text/LiveText'
import type { TextProps } from 'react-native'

/** Text that ignores the phone's font size setting. */
export function Text(props: TextProps) {
  const PlatformText = textFor(props)
  return <PlatformText {...props} allowFontScaling={false} />
}
