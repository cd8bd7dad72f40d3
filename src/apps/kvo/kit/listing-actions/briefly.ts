import { within } from '@core/network/exchange'

/** What the agent has pressed waits a second at most for what can be done without; then this gives nothing. */
export const briefly = <T>(answer: Promise<T>): Promise<T | undefined> => within(1000, answer).catch(() => undefined)
