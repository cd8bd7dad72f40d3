// Exports the parts of the portal pages that other features use.

export { PullToRefreshWebView, type PullToRefreshWebViewHandle } from './PullToRefreshWebView'
export { readMessage } from './pageMessages'
export { getUpdatedListingAfterPosting } from './usePostedListing'
export { WebScreen } from './WebScreen'
