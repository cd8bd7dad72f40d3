/** What reaches a stack from elsewhere. */
export interface StackNavigator {
  setParams(params: object): void
}

/** Stacks that links may talk to, by screen; each registers itself while it is open. */
export const navigators: Partial<Record<string, StackNavigator>> = {}
