import { within } from './exchange'

/**
 * What the agent has pressed waits five seconds at most for what it can do without; then this gives nothing, as after
 * a failure. Put it around the request alone, before whatever writes its answer: so a late one changes nothing.
 */
export const soon = <T>(answer: Promise<T>, patience = 5000): Promise<T | undefined> =>
  within(patience, answer).catch(() => undefined)
