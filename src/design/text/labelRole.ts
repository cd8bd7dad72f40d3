import type { TextProps } from 'react-native'
import { webProps } from '../foundation/webProps'

/** In browsers, the label of a plain text is only read aloud if the text has the role of an image. */
export const labelRole = ({ onPress, accessibilityLabel, 'aria-label': label = accessibilityLabel }: TextProps) =>
  label && !onPress ? webProps({ role: 'img' }) : undefined
