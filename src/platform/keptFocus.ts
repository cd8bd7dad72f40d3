export const followArrival = () => undefined

/** Phones lead their screen readers through the screens by themselves. */
export const keepFocus = (_screenInFront: () => { key: string; title?: string } | undefined) => ({
  follow() {},
  stop() {}
})
