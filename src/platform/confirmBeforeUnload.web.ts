let isDisabled = false

/** Disables the prompt. After a sign-out, there are no changes left to protect. */
export const allowPageUnload = () => {
  isDisabled = true
}

/**
 * Makes the browser ask before it reloads or closes the page while `hasUnsavedChanges` returns true. Returns the function that
 * stops this.
 */
export function confirmBeforeUnload(hasUnsavedChanges: () => boolean): () => void {
  const preventUnload = (event: BeforeUnloadEvent) => {
    if (!isDisabled && hasUnsavedChanges()) event.preventDefault()
  }
  addEventListener('beforeunload', preventUnload)
  return () => removeEventListener('beforeunload', preventUnload)
}
