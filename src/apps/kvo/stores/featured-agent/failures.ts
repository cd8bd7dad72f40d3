/** What went wrong, where anything is known of it. */
export type Failed = (message?: string) => unknown

export const messageOf = (error: unknown): string => (error instanceof Error ? error.message : String(error))
