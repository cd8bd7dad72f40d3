/** Has the browser ask before the page is reloaded or closed, as long as that would lose something. Gives what ends it. */
export function askBeforePageGoes(wouldLose: () => boolean): () => void {
  const ask = (event: BeforeUnloadEvent) => {
    if (wouldLose()) event.preventDefault()
  }
  addEventListener('beforeunload', ask)
  return () => removeEventListener('beforeunload', ask)
}
