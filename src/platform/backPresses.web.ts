type Handler = () => boolean | null | undefined

/** State of the spare history entry, which the back button removes instead of leaving the page. */
const spare = 'spare'
/** How long `history.forward()` may take, in ms. */
const returnTimeout = 500
let address = window.location.href
/** Address of the last link that was handled. Older history entries may still lead to it. */
let doneAddress = window.sessionStorage.getItem('doneAddress')
/**
 * Set while the browser goes forward to the spare entry. Pushing a new entry instead would need user interaction, or
 * the next back press would leave the page.
 */
let returning: ReturnType<typeof setTimeout> | undefined
let handlers: Handler[] = []
let goBack: () => boolean = () => false

/** Whether a handler consumed the press. */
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
    returning = setTimeout(endReturn, returnTimeout)
    if (askHandlers() || goBack()) return window.history.forward()
    clearTimeout(returning)
    returning = undefined
    window.history.back()
  },
  // Runs before the listeners that look for links in the page's address.
  { capture: true }
)

// An open modal handles the key itself and stops the event.
window.addEventListener('keyup', ({ key }) => {
  if (key === 'Escape') askHandlers()
})

/** Another entry may have replaced the spare one in the meantime, so this adds it again. */
function endReturn() {
  clearTimeout(returning)
  returning = undefined
  trapBackButton()
}

function emptyAddress() {
  window.history.replaceState(window.history.state, '', '/')
  address = window.location.href
}

/** Removes a handled link from the page's address, so that neither a reload nor the back button opens it again. */
export function removeLinkFromAddress() {
  const { href } = window.location
  emptyAddress()
  if (href === address) return
  doneAddress = href
  window.sessionStorage.setItem('doneAddress', href)
}

/** Adds the spare entry, so that the back button doesn't leave the page. */
export function trapBackButton() {
  if (!returning && window.history.state !== spare) window.history.pushState(spare, '')
}

/** Sets the handler that runs when no other one has consumed the press. */
export function setScreensHandler(handler: () => boolean) {
  goBack = handler
}

/**
 * Calls the handler when the browser's back button or Escape is pressed. The newest handler runs first. Once one
 * returns true, the others don't run.
 */
export function watchBackPresses(handler: Handler): () => void {
  handlers.push(handler)
  trapBackButton()
  return () => {
    handlers = handlers.filter(other => other !== handler)
  }
}
