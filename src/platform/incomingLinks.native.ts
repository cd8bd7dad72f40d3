import { addEventListener, clearInitialURL, getLinkingURL } from 'expo-linking'

/** Deep links that open the app. */
export const incomingLinks = {
  /** Resolves to the link that started the app, or arrived before its scripts ran. */
  getInitialLink: async (): Promise<string | null> => getLinkingURL(),

  /** Marks the opening link as handled. Otherwise, the phone reports it again whenever the app is reopened. */
  markInitialLinkHandled: clearInitialURL,

  /** Calls the listener with links that arrive while the app runs. */
  observe(listener: (url: string) => void): () => void {
    const subscription = addEventListener('url', ({ url }) => {
      clearInitialURL()
      listener(url)
    })
    return () => subscription.remove()
  },

  /** Nothing to do: phones deliver each link once. */
  clearLink() {}
}
