import { readMarketTime } from '../../../base/dates/marketTime'
import type { Listing } from '../../../stores/listings/Listing'

/** Whether the listing has rested long enough. It may have been read some time ago. */
export const canBeReposted = ({ repostStatus }: Pick<Listing, 'repostStatus'>): boolean =>
  repostStatus?.now !== false || readMarketTime(repostStatus.next)?.isBefore(new Date()) === true
