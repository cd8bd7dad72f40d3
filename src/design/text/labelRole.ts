import type { TextProps } from 'react-native'
import { webProps } from '../foundation/webProps'

/**
 * Returns the role of a text with a label. In browsers, screen readers ignore the label of a plain text, so the text
 * gets the role of an image.
 */
export const labelRole = ({ onPress, accessibilityLabel, 'aria-label': label = accessibilityLabel }: TextProps) =>
  label && !onPress ? webProps({ role: 'img' }) : undefined
