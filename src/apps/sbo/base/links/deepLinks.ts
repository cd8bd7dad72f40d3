interface Screen {
  /** Closes it, or asks the agent first. */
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

/** The agent stays where they are. */
export function dropLink(): void {
  waiting = undefined
  asked = undefined
}

/** The link is followed as soon as all screens have gone that have to make way. A later one takes its place. */
export function receiveLink(link: string): void {
  waiting = link
  goOn()
}

/** Says what follows links, until the returned function is called. */
export function followLinks(open: (link: string) => void): () => void {
  follow = open
  // One may have come before.
  setTimeout(goOn)
  return () => {
    follow = undefined
    dropLink()
  }
}

/** No link is followed while this screen is there. Those above it are asked first. */
export function holdLinks(makeWay: () => void): () => void {
  const screen = { makeWay }
  screens.push(screen)
  return () => {
    screens.splice(screens.indexOf(screen), 1)
    // The navigation is just closing it.
    setTimeout(goOn)
  }
}

/** The last link that was followed, for the page that shows what it leads to. */
export const deepLink = {
  ldmLink: '',
  updateLdmLink(link: string): void {
    deepLink.ldmLink = link
  }
}
