import type { WebPageHandle } from '@platform/WebPage'
import type { Ref } from 'react'
import { SignedPage } from './SignedPage'

interface IncognitoWebViewProps {
  uri: string
  /** Names the page to screen readers. */
  title: string
  /** Hears the texts that the page posts. */
  onMessage: (message: string) => void
  /** The agent may be typing in the page. */
  onTyping?: () => void
  /** From now on the page hears what is sent to it. */
  onLoad?: () => void
  onError?: () => void
  /** `send` tells the page something. */
  ref?: Ref<WebPageHandle>
}

const phone = { cacheEnabled: false }

/** Shows a page that talks with the app. A phone keeps nothing of it. */
export const IncognitoWebView = ({ uri, ...rest }: IncognitoWebViewProps) => (
  <SignedPage address={uri} phone={phone} {...rest} />
)
