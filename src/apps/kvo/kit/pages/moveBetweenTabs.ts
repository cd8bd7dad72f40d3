const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 }

/** Lets agents move between tabs with the arrow keys in browsers, and press a tab with the space bar. */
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
