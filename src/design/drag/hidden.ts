/** Hides content in browsers from everyone but screen readers. */
export const hidden = { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 } as const
