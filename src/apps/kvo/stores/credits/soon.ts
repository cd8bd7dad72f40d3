import { within } from '@core/network/exchange'

/** Whoever has pressed waits five seconds at most for what the credits are now: without that, the service decides. */
export const soon = (reading: Promise<boolean>): Promise<boolean> => within(5000, reading).catch(() => false)
