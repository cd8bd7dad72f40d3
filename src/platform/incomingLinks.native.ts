import { addEventListener, getInitialURL } from 'expo-linking'

/** The links that others open the app with. */
export const incomingLinks = {
  /** The one that started the app, if any. */
  opening: (): Promise<string | null> => getInitialURL(),

  /** Those that arrive while the app runs. */
  observe(listener: (url: string) => void): () => void {
    const subscription = addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },

  /** A phone opens the app with a link once. */
  forget() {}
}
