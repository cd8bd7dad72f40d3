import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { Deck } from '../../kit/deck/Deck'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'
import { pagesIn } from './onboardings'

/** Onboarding about the new prices of ad products, shown once in each language. */
export function PriceRevisionOnboardingScreen() {
  const { appState } = useStore()
  const { goBack } = useNavigation()
  const { locale } = appState
  // Mark the onboarding as seen, however the agent closes it.
  useEffect(() => {
    const shown = new Set([...appState.hasPriceRevisionOnBoardScreenShown, locale])
    change(appState, { hasPriceRevisionOnBoardScreenShown: [...shown] })
  }, [appState, locale])
  return <Deck id="price-revision" pages={pagesIn(locale)} onEnd={goBack} />
}
