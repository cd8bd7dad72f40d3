/** Phones leave what a sheet covers by themselves. */
export const holdFocus = (_sheet: unknown) => () => undefined
