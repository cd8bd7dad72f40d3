/** Phones lead their screen readers through the screens by themselves. */
export const keepFocus = (_screenInFront: () => string | undefined) => ({ giveBack() {}, stop() {} })
