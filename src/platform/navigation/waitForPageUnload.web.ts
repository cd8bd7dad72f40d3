/** In ms. If the page still exists after this time, it stays: the agent cancelled, or a link opened another app. */
const leaveTimeout = 5000

let unloading: Promise<void> | undefined

addEventListener('beforeunload', () => {
  const unload = new Promise<void>(resolve => setTimeout(resolve, leaveTimeout)).then(() => {
    if (unloading === unload) unloading = undefined
  })
  unloading = unload
})

/**
 * Waits while the browser is leaving the page. After a reload has started, scripts still run for a moment, but the
 * responses to their requests are lost.
 */
export async function waitForPageUnload(): Promise<void> {
  while (unloading) await unloading
}
