let isFree = false

/** The page goes without a question: what is in it belongs to an agent who has signed out. */
export const letPageGo = () => {
  isFree = true
}

/** Has the browser ask before the page is reloaded or closed, as long as that would lose something. Gives what ends it. */
export function askBeforePageGoes(wouldLose: () => boolean): () => void {
  const ask = (event: BeforeUnloadEvent) => {
    if (!isFree && wouldLose()) event.preventDefault()
  }
  addEventListener('beforeunload', ask)
  return () => removeEventListener('beforeunload', ask)
}
