const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 }

/** Lets the arrow keys move between tabs in browsers, and the space bar press one. */
export function moveBetweenTabs(event: Omit<KeyboardEvent, 'currentTarget'> & { currentTarget: HTMLElement }) {
  const tab = event.target as HTMLElement
  const tabs = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=tab]')]
  const step = steps[event.key]
  if (!tabs.includes(tab) || event.altKey || event.metaKey || (!step && event.key !== ' ')) return
  // Keep the page from scrolling.
  event.preventDefault()
  if (step) tabs.at((tabs.indexOf(tab) + step) % tabs.length)?.focus()
  else if (!event.repeat) tab.click()
}
