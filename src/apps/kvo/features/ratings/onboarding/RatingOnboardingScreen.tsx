import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { selectByMarket } from '../../../base/constants/build'
import { Deck } from '../../../kit/deck/Deck'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'
import { ONBOARDINGS } from './onboardings'

/** Onboarding about the ratings, shown on the first visit. */
export function RatingOnboardingScreen() {
  const { appState } = useStore()
  const { goBack } = useNavigation()
  // Mark the onboarding as seen, however the agent closes it.
  useEffect(() => change(appState, { hasAgentRatingOnboardingShown: true }), [appState])
  return <Deck id="rating-onboarding" pages={selectByMarket(ONBOARDINGS)[appState.locale] ?? []} onEnd={goBack} />
}
