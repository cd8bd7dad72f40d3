/** The outcome of an operation, as screens render it. */
export type Result<T> =
  { status: 'loading' } | { status: 'success'; data: T } | { status: 'failure'; exception: unknown }

export const Loading = { status: 'loading' } as const

export const success = <T>(data: T): Result<T> => ({ status: 'success', data })

export const failure = (exception: unknown): Result<never> => ({ status: 'failure', exception })

/** The data of a success, or the fallback for everything else, a success without data included. */
export const succeededOr = <T, F>(result: Result<T> | null | undefined, fallback: F): NonNullable<T> | F =>
  (result?.status === 'success' ? result.data : undefined) ?? fallback
