/** The page itself carries the launch screen, so that it shows before any script has loaded. */
export const launchScreen = {
  keep() {},
  hide: () => document.getElementById('launch-screen')?.remove()
}
