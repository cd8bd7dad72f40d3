export { NO_INTERNET_ERROR } from '@core/network/errors'

/** How a failed request is offered again. */
export const RequestRetryType = { Snackbar: 'SNACKBAR', None: 'NONE' } as const

export const OutageStatus = { Act: 'ACT' } as const

/** Answers that say nothing of the request itself: the agent is offered it again. */
export const STATUS: readonly number[] = [403, 500, 501, 502, 503, 504, 505, 506, 507, 508, 510, 511]
