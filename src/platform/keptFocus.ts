export const followArrival = () => undefined

/** Phones move their screen readers between screens themselves. */
export const keepFocus = (_screenInFront: () => { key: string; title?: string } | undefined) => ({
  follow() {},
  stop() {}
})
