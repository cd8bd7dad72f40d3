interface Screen {
  /** Closes the screen, or asks the agent first. */
  requestClose: () => void
}

const screens: Screen[] = []
let openLink: ((link: string) => void) | undefined
let pendingLink: string | undefined
let notifiedScreen: Screen | undefined

function openPendingLink() {
  if (!openLink || pendingLink === undefined) return
  const topScreen = screens.at(-1)
  if (!topScreen) {
    const link = pendingLink
    dropLink()
    openLink(link)
  } else if (topScreen !== notifiedScreen) {
    notifiedScreen = topScreen
    topScreen.requestClose()
  }
}

/** Drops the waiting link, because the agent stays on the screen. */
export function dropLink(): void {
  pendingLink = undefined
  notifiedScreen = undefined
}

/** Opens the link once all screens that hold back links have closed. A later link replaces this one. */
export function receiveLink(link: string): void {
  pendingLink = link
  openPendingLink()
}

/** Sets the function that opens links. Returns a function that removes it again. */
export function setLinkHandler(open: (link: string) => void): () => void {
  openLink = open
  // A link may already be waiting.
  setTimeout(openPendingLink)
  return () => {
    openLink = undefined
    dropLink()
  }
}

/** Holds back links while this screen is open. The top screen is asked to close first. */
export function holdLinks(requestClose: () => void): () => void {
  const screen = { requestClose }
  screens.push(screen)
  return () => {
    screens.splice(screens.indexOf(screen), 1)
    // Wait until the navigation has closed the screen.
    setTimeout(openPendingLink)
  }
}

/** The last opened link, for the web page that shows its target. */
export const deepLink = {
  ldmLink: '',
  updateLdmLink(link: string): void {
    deepLink.ldmLink = link
  }
}
