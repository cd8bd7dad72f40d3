/** Phones report what they fill in like typed text. */
export const watchAutofill = (_field: unknown, _onFill: () => void) => () => {}
