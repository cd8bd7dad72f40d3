/*
 * Builds an address on Lexmire's validate page from the app's token and the path to land on, and
 * has it opened outside the app. A red alert tells the agent when that didn't work.
 */
import { openExternallyOnceKnown } from '@platform/links/outsideLinks'
import { lexmireUrl } from '../../../base/addresses/serviceUrls'
import { useGlobalAlertVimble } from '../../../base/contexts/useGlobalAlertVimble'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import { currentToken } from './currentToken'

/** Opens Lexmire pages in the browser, and signs the agent in there with the app's token. */
export function useOpenLinkWithToken() {
  const store = useStore()
  const { formatMessage } = useLocalize()
  const alert = useGlobalAlertVimble()
  const open = async (path: string) => {
    const page = `${lexmireUrl(store.appState.locale)}/agents/validate`
    // Encoding keeps a path's own query inside redirectPath: "/select-module?a=1" becomes
    // "%2Fselect-module%3Fa%3D1". The promise is passed on without waiting for the token.
    const address = currentToken(store).then(token => `${page}?token=${token}&redirectPath=${encodeURIComponent(path)}`)
    if (!(await openExternallyOnceKnown(address))) {
      alert.show({ color: 'red', heading: formatMessage({ id: 'lexmire.not_opened' }) })
    }
  }
  return { openLinkWithToken: (path: string): void => void open(path) }
}
