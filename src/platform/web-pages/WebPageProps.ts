import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { WebViewProps } from 'react-native-webview'

/** A URL, or HTML to show. On phones, `baseUrl` is the URL that the HTML claims to come from. */
export type PageSource = { uri: string } | { html: string; baseUrl?: string }

export interface WebPageHandle {
  reload(): void
  /**
   * Sends data to the page: on phones as a `CustomEvent` of this name on its document, in browsers as a message. Other
   * sites, to which a link may have led, don't receive it.
   */
  send(event: string, record: object): void
  /** Runs a script in whatever page is shown. Does nothing in browsers, which don't allow it across origins. */
  run(script: string): void
}

/** Options that only work on phones. */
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
  /** Returns whether the page may navigate to a URL. Not called for frames within the page. */
  shouldNavigate?: (address: string, shown: { title: string; loading: boolean }) => boolean
  /** Called with the new URL after each navigation. */
  onNavigate?: (address: string) => void
  /**
   * Whether a link to a new window opens in this view. Defaults to links within the page's own site. All others open in
   * the browser.
   */
  opensInThisView?: (address: string) => boolean
}

export interface WebPageProps {
  source: PageSource
  /** Accessibility label. */
  title: string
  /** Receives the strings that the page posts: to `ReactNativeWebView` on phones, to its parent window in browsers. */
  onMessage?: (message: string) => void
  /** Whether to accept messages from an origin. By default, only the page's own origin is accepted. */
  acceptsMessagesFrom?: (origin: string) => boolean
  /** Called when the agent may be typing in the page: when it gets the focus or, on phones, when the keyboard opens. */
  onTyping?: () => void
  /** Browsers also call this for pages that fail to load or refuse to be framed. */
  onLoad?: () => void
  onError?: () => void
  /** Whether the phone's back button first goes back within the page. Browsers always do. */
  handlesBackButton?: boolean
  phone?: PhonePage
  style?: StyleProp<ViewStyle>
  testID?: string
  ref?: Ref<WebPageHandle>
}
