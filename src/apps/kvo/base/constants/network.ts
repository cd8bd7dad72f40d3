/** What a request fails with while the phone is offline; nobody logs it. */
export const NO_INTERNET_ERROR = 'No Internet Connection'

/** How a failed request is offered again. */
export const RequestRetryType = { Snackbar: 'SNACKBAR', None: 'NONE' } as const

export const OutageStatus = { Act: 'ACT' } as const

/** Answers that say nothing of the request itself: the agent is offered it again. */
export const STATUS: readonly number[] = [403, 500, 501, 502, 503, 504, 505, 506, 507, 508, 510, 511]
