import { path } from '@core/network/path'
import { COUNTRY } from '../../base/constants/build'

/** Where the listing service keeps what it has for this agent. */
export const listingAddress = (name: string | number, agentId: number | string | undefined): string =>
  `${path`/listings/${name}`}?region=${COUNTRY}&agentId=${agentId}`
