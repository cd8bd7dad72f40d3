import type { Agent } from '../data/types'

/** Whether the id is the agent's, on either marketplace of the country. */
export const isOwnAccount = ({ id, otherBrandId }: Agent, asked: string | undefined): boolean =>
  [id, otherBrandId].some(own => String(own) === asked)
