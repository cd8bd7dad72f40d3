/**
 * Returns the part of a scroll movement that doesn't come from the agent. Rows that appear, disappear or change their
 * height above the view move the list, by at most the change in its height.
 */
export const layoutShift = (movement: number, growth: number) =>
  movement * growth > 0 ? Math.sign(movement) * Math.min(Math.abs(movement), Math.abs(growth)) : 0
