import { removeLinkFromAddress } from '../navigation/backPresses.web'

/** Returns the deep link in the page's URL, which is everything after the host. */
const pageLink = () => {
  const { pathname, search, hash } = window.location
  const link = pathname + search + hash
  return link === '/' ? null : link
}

export const incomingLinks = {
  getInitialLink: async (): Promise<string | null> => pageLink(),

  /** Nothing to do: after a restart, the deep link is still in the page's URL. */
  readForRestart: () => () => {},

  /** Nothing to do: the deep link stays in the page's URL until `clearLink` is called. */
  markInitialLinkHandled() {},

  observe(listener: (url: string) => void): () => void {
    const handleChange = () => {
      const link = pageLink()
      if (link) listener(link)
    }
    window.addEventListener('popstate', handleChange)
    return () => window.removeEventListener('popstate', handleChange)
  },

  /** Removes the deep link from the page's URL, so that a reload doesn't open it again. */
  clearLink: removeLinkFromAddress
}
