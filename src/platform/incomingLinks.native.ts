import { addEventListener, clearInitialURL, getLinkingURL } from 'expo-linking'

/** The links that others open the app with. */
export const incomingLinks = {
  /** The one that started the app, or came before its scripts had begun. */
  opening: async (): Promise<string | null> => getLinkingURL(),

  /** The opening link is followed now. Else a phone would name it again, whenever the app is shown anew. */
  taken: clearInitialURL,

  /** Those that arrive while the app runs. */
  observe(listener: (url: string) => void): () => void {
    const subscription = addEventListener('url', ({ url }) => {
      clearInitialURL()
      listener(url)
    })
    return () => subscription.remove()
  },

  /** A phone opens the app with a link once. */
  forget() {}
}
