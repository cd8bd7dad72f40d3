import type { Agent } from '../data/types'

/** Returns the ID of an agent's lead or label. It consists of digits, because services may return it as a number. */
export const numericIdOf = ({ id }: Agent, number: number): string => `${id}${String(number).padStart(4, '0')}`
