// What other features use of pages from the web.

export { PullToRefreshWebView, type PullToRefreshWebViewHandle } from './PullToRefreshWebView'
export { readMessage } from './pageMessages'
export { getUpdatedListingAfterPosting } from './usePostedListing'
export { WebScreen } from './WebScreen'
