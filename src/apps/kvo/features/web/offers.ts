// What other features use of pages from the web.

export { PullToRefreshWebView, type PullToRefreshWebViewHandle } from './PullToRefreshWebView'
export { readMessage } from './pageMessages'
export { WebScreen } from './WebScreen'
