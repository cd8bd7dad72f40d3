let isDisabled = false

/** Stops the browser from asking before the page closes. After a sign-out, there are no changes left to protect. */
export const allowPageUnload = () => {
  isDisabled = true
}

/**
 * Makes the browser ask before it reloads or closes the page while `hasUnsavedChanges` returns true. Returns a function
 * that removes the listener.
 */
export function confirmBeforeUnload(hasUnsavedChanges: () => boolean): () => void {
  const preventUnload = (event: BeforeUnloadEvent) => {
    if (!isDisabled && hasUnsavedChanges()) event.preventDefault()
  }
  addEventListener('beforeunload', preventUnload)
  return () => removeEventListener('beforeunload', preventUnload)
}
