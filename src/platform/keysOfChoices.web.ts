const steps: Partial<Record<string, number>> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 }

/** Controls that browsers don't press with the space bar. */
const toggles = ['radio', 'checkbox', 'switch', 'tab'].map(role => `[role="${role}"]:not(input)`).join()
const choices = '[role="radio"], [data-choice]'

const isEnabled = (choice: HTMLElement) => choice.getAttribute('aria-disabled') !== 'true'

/** Returns all options in the group of an option. Groups without an element of their own share a `data-choice` name. */
function groupOf(choice: HTMLElement): HTMLElement[] {
  const name = choice.dataset.choice
  const group = choice.closest('[role="radiogroup"]')?.querySelectorAll<HTMLElement>('[role="radio"]')
  return [...(group ?? (name ? document.querySelectorAll<HTMLElement>(`[data-choice="${name}"]`) : [choice]))]
}

function moveFocus(choice: HTMLElement, step: number) {
  const enabled = groupOf(choice).filter(isEnabled)
  enabled.at((enabled.indexOf(choice) + step) % enabled.length)?.focus()
}

/**
 * Makes the Tab key stop once in each radio group: at the focused radio, at the checked one, or at the end that comes
 * first.
 */
function skipOtherRadios(isBack: boolean) {
  const remaining = new Set(document.querySelectorAll<HTMLElement>('[role="radio"][tabindex="0"]'))
  const skipped: HTMLElement[] = []
  for (const radio of remaining) {
    const group = groupOf(radio).filter(other => remaining.has(other))
    const stop =
      group.find(other => other === document.activeElement) ??
      group.find(other => other.getAttribute('aria-checked') === 'true') ??
      group.at(isBack ? -1 : 0)
    for (const other of group) {
      if (other !== stop) skipped.push(other)
      remaining.delete(other)
    }
  }
  for (const radio of skipped) radio.tabIndex = -1
  setTimeout(() => {
    for (const radio of skipped) radio.tabIndex = 0
    // Browsers only scroll until part of the element is visible.
    document.activeElement?.scrollIntoView({ block: 'nearest', inline: 'nearest' })
  })
}

/** Makes radios, tabs, checkboxes and switches react to keys as on any web page. */
export function watchChoiceKeys() {
  const handleKey = (event: KeyboardEvent) => {
    const { key, target, shiftKey, repeat } = event
    if (key === 'Tab') return skipOtherRadios(shiftKey)
    // With Alt or Cmd, the arrow keys navigate the browser's history.
    if (!(target instanceof HTMLElement) || event.altKey || event.metaKey) return
    const step = steps[key]
    if (step && target.matches(choices)) {
      event.preventDefault()
      moveFocus(target, step)
    }
    if (key === ' ' && target.matches(toggles)) {
      // Otherwise, the space bar scrolls the page.
      event.preventDefault()
      if (!repeat) target.click()
    }
  }
  // Captured, since pressed controls stop the event's propagation.
  document.addEventListener('keydown', handleKey, { capture: true })
}
