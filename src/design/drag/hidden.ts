/** For what screen readers alone shall find in a browser. */
export const hidden = { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 } as const
