/** Whether a preview shows newly picked media or the stored cover. */
export const PreviewMode = { New: 'NEW', Existing: 'EXISTING' } as const
export type PreviewMode = (typeof PreviewMode)[keyof typeof PreviewMode]
