/** What a request fails with while the phone is offline; nobody logs it. */
export const NO_INTERNET_ERROR = 'No Internet Connection'

/** How a failed request is offered again. */
export const RequestRetryType = { Snackbar: 'SNACKBAR', None: 'NONE' } as const

export const OutageStatus = { Act: 'ACT' } as const
