import { setScreensHandler, trapBackButton } from './backPresses.web'

/** Makes the browser's back button go back within the app, and leave it only from the first screen. */
export const backButton = {
  /** `handler` returns whether there was a screen to go back to. */
  setHandler: setScreensHandler,
  /** Must be called after each navigation. */
  hold: trapBackButton
}
