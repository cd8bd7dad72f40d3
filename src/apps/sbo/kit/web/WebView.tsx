import type { StyleProp, ViewStyle } from 'react-native'
import { SignedPage } from './SignedPage'

interface WebViewProps {
  urlString: string
  /** Title for screen readers. */
  title: string
  style?: StyleProp<ViewStyle>
}

export const WebView = ({ urlString, ...rest }: WebViewProps) => <SignedPage address={urlString} {...rest} />
