import type { Agent } from '../data/types'

/** Returns whether an ID belongs to the agent, on either of the country's marketplaces. */
export const isOwnAccount = ({ id, otherBrandId }: Agent, asked: string | undefined): boolean =>
  [id, otherBrandId].some(own => String(own) === asked)
