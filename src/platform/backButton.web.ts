import { holdBackButton, setScreensHandler } from './backPresses.web'

/** The browser's back button goes back inside the app, as a phone's does, and leaves it only from the first screen. */
export const backButton = {
  /** `handler` tells whether there was a screen to go back to. */
  setHandler: setScreensHandler,
  /** To be called when the navigation has moved. */
  hold: holdBackButton
}
