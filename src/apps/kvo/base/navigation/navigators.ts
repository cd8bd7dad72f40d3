/** The part of a stack's navigation that links can use. */
export interface StackNavigator {
  setParams(params: object): void
}

/** Stacks that links can pass parameters to, by screen. Each registers itself while it is open. */
export const navigators: Partial<Record<string, StackNavigator>> = {}
