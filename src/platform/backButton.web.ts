import { askBackHandlers } from './backPresses.web'

/** The state of an entry of the history that is there only for the back button to take away. */
const spare = 'spare'
let address = window.location.href
let goBack: () => boolean = () => false

window.addEventListener(
  'popstate',
  event => {
    const isSamePage = window.location.href === address
    address = window.location.href
    if (!isSamePage || event.state === spare) return
    event.stopImmediatePropagation()
    if (askBackHandlers() || goBack()) backButton.hold()
    else window.history.back()
  },
  // Before those who look for links in the page's address.
  { capture: true }
)

/** The browser's back button goes back inside the app, as a phone's does, and leaves it only from the first screen. */
export const backButton = {
  /** `handler` tells whether there was a screen to go back to. */
  setHandler(handler: () => boolean) {
    goBack = handler
  },

  /** To be called when the navigation has moved. */
  hold() {
    if (window.history.state !== spare) window.history.pushState(spare, '')
  }
}
