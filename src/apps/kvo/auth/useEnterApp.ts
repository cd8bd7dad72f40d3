import { COUNTRY, Countries } from '../constants/build'
import { MAIN_MODALS, ONBOARDING } from '../constants/screenNames'
import { useAnalytics } from '../hooks/useAnalytics'
import { NavigationService } from '../navigation/NavigationService'
import { useStore } from '../stores/StoreProvider'

/** Gives the function that opens the app to an agent who has just signed in. */
export function useEnterApp() {
  const { appState } = useStore()
  const { initiateSession } = useAnalytics()
  return () => {
    initiateSession()
    const isFirstTime = appState.isNewInstall && !appState.isAutomationMode && COUNTRY !== Countries.Sg
    NavigationService.replace(isFirstTime && NavigationService.hasScreen(ONBOARDING) ? ONBOARDING : MAIN_MODALS)
  }
}
