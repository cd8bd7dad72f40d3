import type { StatusBarStyle, StyleProp, TextStyle } from 'react-native'
import type { GlyphName } from '../../kit/icons/IconDorvelle'

export interface WebParams {
  uri: string
  headerTitle?: string
  /** Whether the page has its own header. */
  isRemoveHeader?: boolean
  useToolbar?: boolean
  iconGoBack?: GlyphName
  iconStyle?: StyleProp<TextStyle>
  useSafe?: boolean
  safeAreaBackgroundColor?: string
  statusBarColor?: StatusBarStyle
  interceptUrl?: string
  pullToRefreshDisabled?: boolean
  useDefaultUserAgent?: boolean
}
