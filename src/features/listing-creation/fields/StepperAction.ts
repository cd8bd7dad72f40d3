/** A press on a counter. `Clear` removes the answer. */
export const StepperAction = { Minus: 0, Add: 1, Clear: 2 } as const
export type StepperAction = (typeof StepperAction)[keyof typeof StepperAction]
