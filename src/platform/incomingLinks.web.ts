import { removeLinkFromAddress } from './backPresses.web'

/** In browsers, the link is everything after the host in the page's address. */
const pageLink = () => {
  const { pathname, search, hash } = window.location
  const link = pathname + search + hash
  return link === '/' ? null : link
}

export const incomingLinks = {
  getInitialLink: async (): Promise<string | null> => pageLink(),

  /** Nothing to do: the link stays in the page's address until `forget` is called. */
  markInitialLinkHandled() {},

  observe(listener: (url: string) => void): () => void {
    const handleChange = () => {
      const link = pageLink()
      if (link) listener(link)
    }
    window.addEventListener('popstate', handleChange)
    return () => window.removeEventListener('popstate', handleChange)
  },

  /** Removes the link from the page's address, so that a reload doesn't open it again. */
  clearLink: removeLinkFromAddress
}
