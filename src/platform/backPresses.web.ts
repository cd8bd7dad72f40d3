type Handler = () => boolean | null | undefined

let handlers: Handler[] = []

/** Whether one of them kept the press. */
export const askBackHandlers = (): boolean => handlers.findLast(handler => handler()) !== undefined

// A modal keeps the key to itself.
window.addEventListener('keyup', ({ key }) => {
  if (key === 'Escape') askBackHandlers()
})

/** Escape is to a keyboard what the back button is to a phone. */
export function watchBackPresses(handler: Handler): () => void {
  handlers.push(handler)
  return () => {
    handlers = handlers.filter(other => other !== handler)
  }
}
