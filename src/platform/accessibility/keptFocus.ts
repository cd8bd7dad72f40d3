export const focusLateContent = () => undefined

/** Nothing to do: phones move the focus of screen readers between screens themselves. */
export const manageScreenFocus = (_screenInFront: () => { key: string; title?: string } | undefined) => ({
  handleScreenChange() {},
  stop() {}
})
