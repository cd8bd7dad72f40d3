const steps: Partial<Record<string, number>> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 }

/** Controls that don't react to the space bar by default, unlike native inputs. */
const toggles = ['radio', 'checkbox', 'switch', 'tab'].map(role => `[role="${role}"]:not(input)`).join()
const choices = '[role="radio"], [data-choice]'

const isEnabled = (choice: HTMLElement) => choice.getAttribute('aria-disabled') !== 'true'

/** Returns all options in an option's group: a `radiogroup`, or else all elements with the same `data-choice`. */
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
 * Makes the Tab key stop only once in each radio group: at the focused radio, or else at the checked one, or else at
 * the first one (with Shift+Tab, at the last one).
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
    // Scroll the whole element into view, since browsers stop when a part of it is visible.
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
  // Listen in the capture phase, since pressed controls stop the event's propagation.
  document.addEventListener('keydown', handleKey, { capture: true })
}
