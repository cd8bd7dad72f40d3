/** The splash screen is part of the HTML page, so that it shows before any script has loaded. */
export const launchScreen = {
  keep() {},
  hide: () => document.getElementById('launch-screen')?.remove()
}
