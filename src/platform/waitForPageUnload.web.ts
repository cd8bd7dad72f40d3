/** In ms. A page that still exists by then stays: the agent cancelled, or a link opened another app. */
const leaveTimeout = 5000

let unloading: Promise<void> | undefined

addEventListener('beforeunload', () => {
  const unload = new Promise<void>(resolve => setTimeout(resolve, leaveTimeout)).then(() => {
    if (unloading === unload) unloading = undefined
  })
  unloading = unload
})

/**
 * Waits while the page is being left. After a reload has started, scripts run on for a moment, but the responses to
 * their requests are lost.
 */
export async function waitForPageUnload(): Promise<void> {
  while (unloading) await unloading
}
