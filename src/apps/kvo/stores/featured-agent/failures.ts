/** Gets the error, if there is one. `changeFault` returns the message for it. */
export type Failed = (error?: unknown) => unknown
