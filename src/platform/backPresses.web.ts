type Handler = () => boolean | null | undefined

/** The state of an entry of the history that is there only for the back button to take away. */
const spare = 'spare'
/** In milliseconds. */
const longestReturn = 500
let address = window.location.href
/** Where the tab was when its link was done with. Older entries of the history may still lead there. */
let doneAddress = window.sessionStorage.getItem('doneAddress')
/** On the way forward to the spare entry. Browsers leave a page that would add one more instead, unasked. */
let returning: ReturnType<typeof setTimeout> | undefined
let handlers: Handler[] = []
let goBack: () => boolean = () => false

/** Whether one of them kept the press. */
const askHandlers = (): boolean => handlers.findLast(handler => handler()) !== undefined

window.addEventListener(
  'popstate',
  event => {
    if (window.location.href === doneAddress) emptyAddress()
    const isSamePage = window.location.href === address
    address = window.location.href
    if (returning && event.state === spare) {
      endReturn()
      event.stopImmediatePropagation()
      return
    }
    if (!isSamePage || event.state === spare) return
    event.stopImmediatePropagation()
    returning = setTimeout(endReturn, longestReturn)
    if (askHandlers() || goBack()) return window.history.forward()
    clearTimeout(returning)
    returning = undefined
    window.history.back()
  },
  // Before those who look for links in the page's address.
  { capture: true }
)

// A modal keeps the key to itself.
window.addEventListener('keyup', ({ key }) => {
  if (key === 'Escape') askHandlers()
})

/** Something may have taken the place of the spare entry meanwhile. */
function endReturn() {
  clearTimeout(returning)
  returning = undefined
  holdBackButton()
}

function emptyAddress() {
  window.history.replaceState(window.history.state, '', '/')
  address = window.location.href
}

/** Nobody is led to what stands in the page's address any more, neither by a reload nor by the back button. */
export function leaveAddress() {
  const { href } = window.location
  emptyAddress()
  if (href === address) return
  doneAddress = href
  window.sessionStorage.setItem('doneAddress', href)
}

/** Gives the browser's back button something to take away other than the page. */
export function holdBackButton() {
  if (!returning && window.history.state !== spare) window.history.pushState(spare, '')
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
