/** Choices and other controls that take an answer. */
export const choice = {}
