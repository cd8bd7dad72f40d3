import { openOutside } from '@platform/outsideLinks'
import { lexmireUrl } from '../../../base/addresses/serviceUrls'
import { useStore } from '../../../stores/StoreProvider'
import { currentToken } from './currentToken'

/** Opens pages of Lexmire in the browser, where the agent is signed in by the app's token. */
export function useOpenLinkWithToken() {
  const store = useStore()
  const open = async (path: string) => {
    const token = await currentToken(store)
    const page = `${lexmireUrl(store.appState.locale)}/agents/validate`
    await openOutside(`${page}?token=${token}&redirectPath=${encodeURIComponent(path)}`)
  }
  return { openLinkWithToken: (path: string): void => void open(path) }
}
