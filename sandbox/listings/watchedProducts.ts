import { createPerWorld } from '../createPerWorld'

/** Ad products for which agents want a notification when a slot is free, as "LISTING_ID PRODUCT". */
export const watchedProducts = createPerWorld(() => new Set<string>())
