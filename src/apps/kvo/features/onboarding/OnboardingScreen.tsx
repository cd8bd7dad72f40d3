/*
 * Shows the pages for the market and the current locale in a deck, and leads on to the main
 * screens when the deck ends.
 */
import { observer } from 'mobx-react-lite'
import { selectByMarket } from '../../base/constants/build'
import { MAIN_MODALS } from '../../base/constants/screenNames'
import { NavigationService } from '../../base/navigation/NavigationService'
import { Deck } from '../../kit/deck/Deck'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'
import { ONBOARDINGS } from './onboardings'
import './onboardingTexts'

/** Onboarding after the first sign-in on a phone. */
export const OnboardingScreen = observer(() => {
  const { appState } = useStore()
  const enter = () => {
    change(appState, { isNewInstall: false })
    NavigationService.replace(MAIN_MODALS)
  }
  // A locale without an entry, such as `th` in market `sg`, gives an empty list instead of
  // undefined.
  return <Deck id="onboarding" pages={selectByMarket(ONBOARDINGS)[appState.locale] ?? []} onEnd={enter} />
})
