/** Called with the error, if there is one. `changeErrorText` returns the message for it. */
export type FailureCallback = (error?: unknown) => unknown
