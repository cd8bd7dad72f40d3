/** Runs an action after `delay` ms, or after 100 ms without a delay. */
export function runWithConditionalDelay(action: () => unknown, delay?: number): void {
  setTimeout(action, delay || 100)
}
