import type { TextProps } from 'react-native'
import { inBrowser } from '../foundation/inBrowser'

/** In browsers, the label of a plain text is only read aloud if the text has the role of an image. */
export const labelRole = ({ onPress, accessibilityLabel, 'aria-label': label = accessibilityLabel }: TextProps) =>
  label && !onPress ? inBrowser({ role: 'img' }) : undefined
