/**
 * Whether a service may have done what a failed request asked for: nobody knows after an answer of 500 and above, or
 * after none (no `status`). Not for requests that never left the phone.
 */
export function mayHaveHappened(status: number | undefined): boolean {
  return status === undefined || status >= 500
}
