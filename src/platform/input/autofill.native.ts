/** Nothing to do: phones report autofilled text like typed text. */
export const watchAutofill = (_field: unknown, _onFill: () => void) => () => {}
