const steps: Partial<Record<string, number>> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 }

/** Browsers press only buttons by the space bar. */
const toggles = ['radio', 'checkbox', 'switch', 'tab'].map(role => `[role="${role}"]:not(input)`).join()
const choices = '[role="radio"], [data-choice]'

const isOpen = (choice: HTMLElement) => choice.getAttribute('aria-disabled') !== 'true'

/** The choices among which one counts. Groups that are no element are known by the name that their choices carry. */
function groupOf(choice: HTMLElement): HTMLElement[] {
  const name = choice.dataset.choice
  const group = choice.closest('[role="radiogroup"]')?.querySelectorAll<HTMLElement>('[role="radio"]')
  return [...(group ?? (name ? document.querySelectorAll<HTMLElement>(`[data-choice="${name}"]`) : [choice]))]
}

function move(choice: HTMLElement, step: number) {
  const open = groupOf(choice).filter(isOpen)
  open.at((open.indexOf(choice) + step) % open.length)?.focus()
}

/** The Tab key stops once in each group of radios: where it is, at the one that counts, or at the end that comes first. */
function passOthers(isBack: boolean) {
  const left = new Set(document.querySelectorAll<HTMLElement>('[role="radio"][tabindex="0"]'))
  const passed: HTMLElement[] = []
  for (const radio of left) {
    const group = groupOf(radio).filter(other => left.has(other))
    const stop =
      group.find(other => other === document.activeElement) ??
      group.find(other => other.getAttribute('aria-checked') === 'true') ??
      group.at(isBack ? -1 : 0)
    for (const other of group) {
      if (other !== stop) passed.push(other)
      left.delete(other)
    }
  }
  for (const radio of passed) radio.tabIndex = -1
  setTimeout(() => {
    for (const radio of passed) radio.tabIndex = 0
    // Browsers are content with a part of it.
    document.activeElement?.scrollIntoView({ block: 'nearest', inline: 'nearest' })
  })
}

/** Keys work on radios, tabs, checkboxes and switches as in any page. */
export function watchChoiceKeys() {
  const follow = (event: KeyboardEvent) => {
    const { key, target, shiftKey, repeat } = event
    if (key === 'Tab') return passOthers(shiftKey)
    // With these the arrows go back and forward in the browser.
    if (!(target instanceof HTMLElement) || event.altKey || event.metaKey) return
    const step = steps[key]
    if (step && target.matches(choices)) {
      event.preventDefault()
      move(target, step)
    }
    if (key === ' ' && target.matches(toggles)) {
      // The page would scroll.
      event.preventDefault()
      if (!repeat) target.click()
    }
  }
  // Pressed controls keep the event from going further.
  document.addEventListener('keydown', follow, { capture: true })
}
