/** By then a page that was to be left is gone, unless the agent stopped that, or a link opened another app. */
const longestLeave = 5000

let leaving: Promise<void> | undefined

addEventListener('beforeunload', () => {
  const leave = new Promise<void>(resolve => setTimeout(resolve, longestLeave)).then(() => {
    if (leaving === leave) leaving = undefined
  })
  leaving = leave
})

/**
 * Completes unless the page is being left. A page goes on for a while after somebody has reloaded it, but the answers
 * to what it still asks are lost.
 */
export async function untilPageStays(): Promise<void> {
  while (leaving) await leaving
}
