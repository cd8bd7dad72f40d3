import type { Agent } from '../data/types'

/** The id of an agent's lead or label. It has digits alone, since a service may give it as a number. */
export const numbered = ({ id }: Agent, number: number): string => `${id}${String(number).padStart(4, '0')}`
