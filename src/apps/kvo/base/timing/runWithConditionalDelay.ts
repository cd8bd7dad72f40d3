/** Runs an action after `delay` ms. Without a delay, or with 0, waits 100 ms. */
export function runWithConditionalDelay(action: () => unknown, delay?: number): void {
  setTimeout(action, delay || 100)
}
