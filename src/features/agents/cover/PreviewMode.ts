/** What a preview shows: what was just picked, or the stored cover. */
export const PreviewMode = { New: 'NEW', Existing: 'EXISTING' } as const
export type PreviewMode = (typeof PreviewMode)[keyof typeof PreviewMode]
