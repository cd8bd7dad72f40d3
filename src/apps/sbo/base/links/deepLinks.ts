interface Screen {
  /** Closes the screen, or asks the agent first. */
  makeWay: () => void
}

const screens: Screen[] = []
let follow: ((link: string) => void) | undefined
let waiting: string | undefined
let asked: Screen | undefined

function goOn() {
  if (!follow || waiting === undefined) return
  const above = screens.at(-1)
  if (!above) {
    const link = waiting
    dropLink()
    follow(link)
  } else if (above !== asked) {
    asked = above
    above.makeWay()
  }
}

/** Drops the waiting link, because the agent stays on the screen. */
export function dropLink(): void {
  waiting = undefined
  asked = undefined
}

/** Opens the link once all screens that hold back links have closed. A later link replaces this one. */
export function receiveLink(link: string): void {
  waiting = link
  goOn()
}

/** Sets the function that opens links. Returns a function that removes it again. */
export function followLinks(open: (link: string) => void): () => void {
  follow = open
  // A link may already be waiting.
  setTimeout(goOn)
  return () => {
    follow = undefined
    dropLink()
  }
}

/** Holds back links while this screen is open. The top screen is asked to close first. */
export function holdLinks(makeWay: () => void): () => void {
  const screen = { makeWay }
  screens.push(screen)
  return () => {
    screens.splice(screens.indexOf(screen), 1)
    // Wait until the navigation has closed the screen.
    setTimeout(goOn)
  }
}

/** The last opened link, for the web page that shows its target. */
export const deepLink = {
  ldmLink: '',
  updateLdmLink(link: string): void {
    deepLink.ldmLink = link
  }
}
