/** State of an operation: loading, succeeded or failed. */
export type Result<T> =
  { status: 'loading' } | { status: 'success'; data: T } | { status: 'failure'; exception: unknown }

export const Loading = { status: 'loading' } as const

// biome-ignore lint/suspicious/noConfusingVoidType: only void lets a caller leave the data out
export const success = <T = void>(data: T | void): Result<T> => ({ status: 'success', data: data as T })

export const failure = (exception: unknown): Result<never> => ({ status: 'failure', exception })

/** Returns the data of a successful result. Otherwise, or if there is no data, returns the fallback. */
export const succeededOr = <T, F>(result: Result<T> | null | undefined, fallback: F): NonNullable<T> | F =>
  (result?.status === 'success' ? result.data : undefined) ?? fallback
