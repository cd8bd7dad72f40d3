let isFree = false

/** Disables the prompt. After a sign-out, there are no changes left to protect. */
export const allowPageUnload = () => {
  isFree = true
}

/**
 * Makes the browser ask before it reloads or closes the page while `wouldLose` returns true. Returns the function that
 * stops this.
 */
export function confirmBeforeUnload(wouldLose: () => boolean): () => void {
  const ask = (event: BeforeUnloadEvent) => {
    if (!isFree && wouldLose()) event.preventDefault()
  }
  addEventListener('beforeunload', ask)
  return () => removeEventListener('beforeunload', ask)
}
