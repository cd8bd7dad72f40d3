type Handler = () => boolean | null | undefined

let handlers: Handler[] = []

// The browser's own back button belongs to the navigation. A modal keeps the key to itself.
window.addEventListener('keyup', ({ key }) => {
  if (key === 'Escape') handlers.findLast(handler => handler())
})

/** Escape is to a keyboard what the back button is to a phone. */
export function watchBackPresses(handler: Handler): () => void {
  handlers.push(handler)
  return () => {
    handlers = handlers.filter(other => other !== handler)
  }
}
