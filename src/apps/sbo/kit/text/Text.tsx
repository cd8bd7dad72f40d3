import { Text as PlatformText, type TextProps } from 'react-native'

/** The text of the flavour's own screens. It keeps its size, whatever the phone's text size is. */
export const Text = (props: TextProps) => <PlatformText {...props} allowFontScaling={false} />
