export const focusLateContent = () => undefined

/** Phones move their screen readers between screens themselves. */
export const manageScreenFocus = (_screenInFront: () => { key: string; title?: string } | undefined) => ({
  handleScreenChange() {},
  stop() {}
})
