/** The part of a stack's navigation object that deep links use. */
export interface StackNavigator {
  setParams(params: object): void
}

/** Stacks that deep links can pass parameters to, by screen. Each stack registers itself while it is open. */
export const navigators: Partial<Record<string, StackNavigator>> = {}
