import type { StyleProp, ViewStyle } from 'react-native'
import { SignedPage } from './SignedPage'

interface WebViewProps {
  urlString: string
  /** Names the page to screen readers. */
  title: string
  style?: StyleProp<ViewStyle>
}

/** Shows a page. */
export const WebView = ({ urlString, ...rest }: WebViewProps) => <SignedPage address={urlString} {...rest} />
