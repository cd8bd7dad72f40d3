/** Gets the error, if there is one. `changeErrorText` returns the message for it. */
export type Failed = (error?: unknown) => unknown
