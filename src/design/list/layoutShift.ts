/**
 * Returns the part of a scroll movement that isn't caused by the agent. Rows that appear, disappear or change their
 * height above the visible area shift the list, by at most the change in the list's height.
 */
export const layoutShift = (movement: number, growth: number) =>
  movement * growth > 0 ? Math.sign(movement) * Math.min(Math.abs(movement), Math.abs(growth)) : 0
