import { COUNTRY, Countries } from '../../base/constants/build'
import { MAIN_MODALS, ONBOARDING } from '../../base/constants/screenNames'
import { useAnalytics } from '../../base/hooks/useAnalytics'
import { NavigationService } from '../../base/navigation/NavigationService'
import { useStore } from '../StoreProvider'

/** Returns a function that opens the home screen or the onboarding after a sign-in. */
export function useEnterApp() {
  const { appState } = useStore()
  const { initiateSession } = useAnalytics()
  return () => {
    initiateSession()
    const isFirstTime = appState.isNewInstall && !appState.isAutomationMode && COUNTRY !== Countries.Sg
    NavigationService.replace(isFirstTime && NavigationService.hasScreen(ONBOARDING) ? ONBOARDING : MAIN_MODALS)
  }
}
