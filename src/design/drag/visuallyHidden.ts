/** Hides content in browsers from everyone but screen readers. */
export const visuallyHidden = { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 } as const
