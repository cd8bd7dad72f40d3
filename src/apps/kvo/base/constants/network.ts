export { NO_INTERNET_ERROR } from '@core/network/errors'

/** How the agent can retry a failed request. */
export const RequestRetryType = { Snackbar: 'SNACKBAR', None: 'NONE' } as const

export const OutageStatus = { Act: 'ACT' } as const

/** Error statuses that may be temporary, so the agent can retry the request. */
export const STATUS: readonly number[] = [403, 500, 501, 502, 503, 504, 505, 506, 507, 508, 510, 511]
