/** A phone would bring up its keyboard for them. */
const fields = 'input:not([readonly]), textarea:not([readonly])'
/** Some of what had the focus last may be gone, such as the entries of a menu. */
const kept = 10

/** Remembers the place of keys and screen readers in each screen. `screenInFront` names the one that is seen. */
export function keepFocus(screenInFront: () => string | undefined) {
  const places = new Map<string, HTMLElement[]>()
  const note = ({ target }: FocusEvent) => {
    const place = target as HTMLElement
    const screen = screenInFront()
    if (screen && !place.matches(fields)) places.set(screen, [...(places.get(screen) ?? []).slice(1 - kept), place])
  }
  document.addEventListener('focusin', note)
  return {
    /** For when another screen has come to the front. Whoever has the focus elsewhere, as on a tab, keeps it there. */
    giveBack() {
      for (const [screen, known] of places) if (!known.some(place => place.isConnected)) places.delete(screen)
      if (document.activeElement !== document.body) return
      places.get(screenInFront() ?? '')?.findLast(place => {
        place.focus({ preventScroll: true })
        return document.activeElement === place
      })
    },
    stop: () => document.removeEventListener('focusin', note)
  }
}
