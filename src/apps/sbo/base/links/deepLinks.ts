interface Screen {
  /** Closes the screen, possibly after a confirmation by the agent. */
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

/** Discards the pending link. Call this if the agent decides to stay on the current screen. */
export function dropLink(): void {
  pendingLink = undefined
  notifiedScreen = undefined
}

/** Opens the link once all screens that delay links with `holdLinks` have closed. A later link replaces this one. */
export function receiveLink(link: string): void {
  pendingLink = link
  openPendingLink()
}

/** Sets the function that opens links. Returns a function that removes it again. */
export function setLinkHandler(open: (link: string) => void): () => void {
  openLink = open
  // Open a link that arrived before this handler was set.
  setTimeout(openPendingLink)
  return () => {
    openLink = undefined
    dropLink()
  }
}

/** Delays deep links while the calling screen is open. When one arrives, calls the topmost screen's `requestClose`. */
export function holdLinks(requestClose: () => void): () => void {
  const screen = { requestClose }
  screens.push(screen)
  return () => {
    screens.splice(screens.indexOf(screen), 1)
    // Open the pending link only after the navigation has closed the calling screen.
    setTimeout(openPendingLink)
  }
}

/** The last opened deep link, which Market Watch passes on to its web page. */
export const deepLink = {
  ldmLink: '',
  updateLdmLink(link: string): void {
    deepLink.ldmLink = link
  }
}
