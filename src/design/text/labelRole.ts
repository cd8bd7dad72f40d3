import type { TextProps } from 'react-native'
import { inBrowser } from '../foundation/inBrowser'

/** Browsers leave the label of a plain text unread, unless the text counts as a picture. */
export const labelRole = ({ onPress, accessibilityLabel, 'aria-label': label = accessibilityLabel }: TextProps) =>
  label && !onPress ? inBrowser({ role: 'img' }) : undefined
