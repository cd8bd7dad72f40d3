import { path } from '@core/network/path'
import { COUNTRY } from '../../base/constants/build'

/** Returns the path of an agent's listing, or of other data, in the listing service. */
export const listingPath = (name: string | number, agentId: number | string | undefined): string =>
  `${path`/listings/${name}`}?region=${COUNTRY}&agentId=${agentId}`
