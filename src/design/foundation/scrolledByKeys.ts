import { inBrowser } from './inBrowser'

/** For what scrolls and holds nothing to press: browsers scroll by keys only what has the focus. */
export const scrolledByKeys = inBrowser({ tabIndex: 0 })
