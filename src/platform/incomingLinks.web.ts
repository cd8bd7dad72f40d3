import { leaveAddress } from './backPresses.web'

/** In a browser, what follows the host in the page's address stands for the link. */
const pageLink = () => {
  const { pathname, search, hash } = window.location
  const link = pathname + search + hash
  return link === '/' ? null : link
}

export const incomingLinks = {
  opening: async (): Promise<string | null> => pageLink(),

  /** The page's address keeps it until `forget`. */
  taken() {},

  observe(listener: (url: string) => void): () => void {
    const hear = () => {
      const link = pageLink()
      if (link) listener(link)
    }
    window.addEventListener('popstate', hear)
    return () => window.removeEventListener('popstate', hear)
  },

  /** The link in the page's address counts no longer, also when the page is loaded again. */
  forget: leaveAddress
}
