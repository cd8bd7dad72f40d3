/** Gets the error, where there is one; `changeFault` knows what to say of it. */
export type Failed = (error?: unknown) => unknown
