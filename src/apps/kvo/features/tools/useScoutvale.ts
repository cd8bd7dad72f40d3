import { asyncStore } from '@platform/storage/asyncStore'
import { SCOUTVALE_FILTER_SCREEN, SCOUTVALE_WELCOME_SCREEN } from '../../base/constants/screenNames'
import { openURL } from '../../kit/links/openURL'
import { useStore } from '../../stores/StoreProvider'
import { useToolsEvent } from './useToolsEvent'

/** Returns a function that starts a new visit to Scoutvale. Agents who have seen its introduction start at the filters. */
export function useScoutvale() {
  const store = useStore()
  const sendToolsEntryPointClickedEvent = useToolsEvent()
  return async function scoutvaleOnPress(): Promise<void> {
    try {
      store.getIfAvailable('scoutvaleStore')?.clear()
      const isKnown = await asyncStore.getItem('@scoutvale/hasSeenIntro')
      openURL(isKnown ? SCOUTVALE_FILTER_SCREEN : SCOUTVALE_WELCOME_SCREEN, {})
    } catch {
      openURL(SCOUTVALE_WELCOME_SCREEN, {})
    }
    sendToolsEntryPointClickedEvent('Scoutvale')
  }
}
