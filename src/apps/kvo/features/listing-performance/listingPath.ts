import { path } from '@core/network/path'
import { COUNTRY } from '../../base/constants/build'

/** Returns a path of the listing service. `name` is a listing ID, or "rules" for the validation rules. */
export const listingPath = (name: string | number, agentId: number | string | undefined): string =>
  `${path`/listings/${name}`}?region=${COUNTRY}&agentId=${agentId}`
