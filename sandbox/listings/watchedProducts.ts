import { perWorld } from '../perWorld'

/** Ad products without a free slot whose agent wants to be told of one, as "24100001 zephra-pro". */
export const watchedProducts = perWorld(() => new Set<string>())
