const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 }

/** In browsers the arrow keys go from tab to tab, and the space bar presses one. */
export function moveBetweenTabs(event: Omit<KeyboardEvent, 'currentTarget'> & { currentTarget: HTMLElement }) {
  const tab = event.target as HTMLElement
  const tabs = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=tab]')]
  const step = steps[event.key]
  if (!tabs.includes(tab) || event.altKey || event.metaKey || (!step && event.key !== ' ')) return
  // The page would scroll.
  event.preventDefault()
  if (step) tabs.at((tabs.indexOf(tab) + step) % tabs.length)?.focus()
  else if (!event.repeat) tab.click()
}
