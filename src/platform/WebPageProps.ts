import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { WebViewProps } from 'react-native-webview'

/** An address, or the text of a page. `baseUrl` is where a phone lets the text believe that it lies. */
export type PageSource = { uri: string } | { html: string; baseUrl?: string }

export interface WebPageHandle {
  reload(): void
  /**
   * The page hears an event of this name on its document, with the record as its detail. In a browser no event gets
   * into a page of others: there the record comes as a message. Other pages, to which a link has led, hear nothing.
   */
  send(event: string, record: object): void
  /** Phones run the script in the page, whatever it shows by then. No browser lets one into a page of others. */
  run(script: string): void
}

/** What phones alone can do with a page. */
export interface PhonePage
  extends Pick<
    WebViewProps,
    | 'userAgent'
    | 'basicAuthCredential'
    | 'cacheEnabled'
    | 'cacheMode'
    | 'domStorageEnabled'
    | 'androidLayerType'
    | 'mixedContentMode'
    | 'injectedJavaScript'
    | 'onScroll'
    | 'scrollEnabled'
    | 'bounces'
    | 'nestedScrollEnabled'
    | 'mediaPlaybackRequiresUserAction'
    | 'allowsInlineMediaPlayback'
    | 'sharedCookiesEnabled'
    | 'thirdPartyCookiesEnabled'
  > {
  headers?: Record<string, string>
  /** Whether the page itself may go to an address. What it holds in frames leads the agent nowhere, and is not asked about. */
  follow?: (address: string, shown: { title: string; loading: boolean }) => boolean
  /** Hears where the page lies. */
  onMove?: (address: string) => void
  /** Whether a link to a new window stays in this page, as it does within the page's own site. Others go to the browser. */
  isOwn?: (address: string) => boolean
}

export interface WebPageProps {
  source: PageSource
  /** Names the page to screen readers. */
  title: string
  /** Hears the texts that the page posts: to `ReactNativeWebView` on a phone, to its parent in a browser. */
  onMessage?: (message: string) => void
  /** Whether messages of an origin count. Without it, only those of the page's own do. */
  hears?: (origin: string) => boolean
  /** Somebody may be typing in the page: they have pressed in it or, on a phone, a keyboard has come up. */
  onTyping?: () => void
  /** A browser also calls it for a page that could not be loaded, or refuses to be framed. */
  onLoad?: () => void
  onError?: () => void
  /** Whether the phone's back button first goes back within the page. Browsers do so by themselves. */
  takesBack?: boolean
  phone?: PhonePage
  style?: StyleProp<ViewStyle>
  testID?: string
  ref?: Ref<WebPageHandle>
}
