import type { Agent } from '../data/types'

/** Returns whether an ID belongs to the agent, on either of the country's marketplaces. */
export const isOwnAccount = ({ id, otherBrandId }: Agent, requestedId: string | undefined): boolean =>
  [id, otherBrandId].some(ownId => String(ownId) === requestedId)
