/** In milliseconds; without a delay of its own, the action waits a moment all the same. */
export function runWithConditionalDelay(action: () => unknown, delay?: number): void {
  setTimeout(action, delay || 100)
}
