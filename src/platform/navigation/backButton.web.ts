import { setScreensHandler, trapBackButton } from './backPresses.web'

/** Makes the browser's back button go back within the app. Only on the first screen does it leave the app. */
export const backButton = {
  /** `handler` returns whether there was a screen to go back to. */
  setHandler: setScreensHandler,
  /** Keeps the next press of the back button within the app. Must be called after each navigation. */
  hold: trapBackButton
}
