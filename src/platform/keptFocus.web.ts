/** A phone would bring up its keyboard for them. */
const fields = 'input:not([readonly]), textarea:not([readonly])'
const headings = '[role="heading"], h1, h2, h3, h4, h5, h6'
const controls = 'button:not([disabled]), a[href], [tabindex="0"]'
/** Some of what had the focus last may be gone, such as the entries of a menu. */
const kept = 10

/** Screens come late, and draw something else while they load. */
const pause = 150
const timeToStand = 3000

export interface ScreenInFront {
  key: string
  /** What its navigator calls it. Other screens are named by their first heading. */
  title?: string
}

// Last comes what makes the browser lay out the page.
const isSeen = (element: HTMLElement) =>
  !element.closest('[inert], [aria-hidden="true"]') && element.getClientRects().length > 0
const firstSeen = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)].find(isSeen)

let followAgain: (() => void) | undefined

/** For a screen in front whose contents have come so late that nobody waits for them any more. */
export const followArrival = () => followAgain?.()

/**
 * Names the page after the screen in front, and leads keys and screen readers into it: to where they were there last,
 * or to the beginning of a new screen. Whoever has the focus already, as in a field or on a tab, keeps it there.
 */
export function keepFocus(screenInFront: () => ScreenInFront | undefined) {
  const places = new Map<string, HTMLElement[]>()
  const ownTitle = document.title
  let timer: ReturnType<typeof setTimeout> | undefined
  /** Behind the last control the Tab key goes on to the browser's own. */
  let hasLeft = false
  let leaving: ReturnType<typeof setTimeout> | undefined

  const leave = ({ key }: KeyboardEvent) => {
    if (key !== 'Tab') return
    // At once, since another timer may come before this one.
    hasLeft = true
    clearTimeout(leaving)
    leaving = setTimeout(() => (hasLeft = document.activeElement === document.body))
  }
  const note = ({ target }: FocusEvent) => {
    hasLeft = false
    const place = target as HTMLElement
    const screen = screenInFront()?.key
    if (screen && !place.matches(fields)) places.set(screen, [...(places.get(screen) ?? []).slice(1 - kept), place])
  }
  document.addEventListener('focusin', note)
  document.addEventListener('keydown', leave, { capture: true })

  const isFree = () => !hasLeft && document.activeElement === document.body
  const giveBack = () => {
    for (const [screen, known] of places) if (!known.some(place => place.isConnected)) places.delete(screen)
    if (!isFree()) return
    places.get(screenInFront()?.key ?? '')?.findLast(place => {
      place.focus({ preventScroll: true })
      return document.activeElement === place
    })
  }
  const begin = (heading?: HTMLElement) => {
    const place = heading ?? firstSeen(controls)
    if (!place || place.matches(fields)) return
    if (heading && !heading.hasAttribute('tabindex')) {
      heading.tabIndex = -1
      heading.style.outline = 'none'
    }
    place.focus({ preventScroll: true })
  }

  const settle = (since: number) => {
    const age = Date.now() - since
    const heading = firstSeen(headings)
    const title = screenInFront()?.title || heading?.textContent
    document.title = title ? `${title} – ${ownTitle}` : ownTitle
    giveBack()
    // A page that has just been loaded is read from its beginning.
    if (isFree() && navigator.userActivation?.hasBeenActive && (heading || age > timeToStand / 2)) begin(heading)
    if (age < timeToStand) timer = setTimeout(settle, pause, since)
  }
  const follow = () => {
    // What had the focus may have gone with its screen.
    clearTimeout(leaving)
    hasLeft = false
    clearTimeout(timer)
    // The browser would lay out the page for it, and show the screen later.
    timer = setTimeout(() => {
      giveBack()
      timer = setTimeout(settle, pause, Date.now())
    })
  }
  follow()
  followAgain = follow
  return {
    /** For when another screen has come to the front. */
    follow,
    stop() {
      followAgain = undefined
      clearTimeout(timer)
      clearTimeout(leaving)
      document.removeEventListener('focusin', note)
      document.removeEventListener('keydown', leave, { capture: true })
      document.title = ownTitle
    }
  }
}
