import { perWorld } from '../perWorld'

/** Ad products for which agents want a notification when a slot is free, as "24100001 zephra-pro". */
export const watchedProducts = perWorld(() => new Set<string>())
