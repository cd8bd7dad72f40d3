type Handler = () => boolean | null | undefined

/** The state of an entry of the history that is there only for the back button to take away. */
const spare = 'spare'
let address = window.location.href
let handlers: Handler[] = []
let goBack: () => boolean = () => false

/** Whether one of them kept the press. */
const askHandlers = (): boolean => handlers.findLast(handler => handler()) !== undefined

window.addEventListener(
  'popstate',
  event => {
    const isSamePage = window.location.href === address
    address = window.location.href
    if (!isSamePage || event.state === spare) return
    event.stopImmediatePropagation()
    if (askHandlers() || goBack()) holdBackButton()
    else window.history.back()
  },
  // Before those who look for links in the page's address.
  { capture: true }
)

// A modal keeps the key to itself.
window.addEventListener('keyup', ({ key }) => {
  if (key === 'Escape') askHandlers()
})

/** Gives the browser's back button something to take away other than the page. */
export function holdBackButton() {
  if (window.history.state !== spare) window.history.pushState(spare, '')
}

/** Asked when nothing that is open keeps the press. */
export function setScreensHandler(handler: () => boolean) {
  goBack = handler
}

/**
 * The browser's back button is to a page what the phone's is to an app, and Escape is that to a keyboard.
 * Both ask the newest handler first, until one answers true.
 */
export function watchBackPresses(handler: Handler): () => void {
  handlers.push(handler)
  holdBackButton()
  return () => {
    handlers = handlers.filter(other => other !== handler)
  }
}
