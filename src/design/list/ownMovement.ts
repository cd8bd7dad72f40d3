/**
 * Rows that come, go or change their height above those in view move a list, by no more than its height changes. That
 * part of a movement is the list's own, not the agent's.
 */
export const ownMovement = (movement: number, growth: number) =>
  movement * growth > 0 ? Math.sign(movement) * Math.min(Math.abs(movement), Math.abs(growth)) : 0
