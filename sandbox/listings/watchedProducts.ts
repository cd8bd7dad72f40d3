import { createPerWorld } from '../createPerWorld'

/** Ad products for which agents want a notification when a slot is free, as "24100001 zephra-pro". */
export const watchedProducts = createPerWorld(() => new Set<string>())
