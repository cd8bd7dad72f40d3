/** A press on a counter. */
export const StepperAction = { Minus: 0, Add: 1 } as const
export type StepperAction = (typeof StepperAction)[keyof typeof StepperAction]
