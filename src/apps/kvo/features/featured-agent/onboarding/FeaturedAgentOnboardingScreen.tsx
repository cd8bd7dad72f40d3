import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { primeCreditsLearnMoreUrl } from '../../../base/addresses/pageUrls'
import { WEB_VIEW } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { Deck } from '../../../kit/deck/Deck'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'
import { IntroPage } from './IntroPage'
import { pagesIn } from './onboardings'

/** One-time introduction to featured agents. */
export function FeaturedAgentOnboardingScreen() {
  const { appState } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { formatMessage, locale } = useLocalize()
  const [showsDetails, setShowsDetails] = useState(false)
  const close = () => navigation.goBack()
  // Mark the onboarding as seen, however the agent closes it.
  useEffect(() => change(appState, { hasFeaturedAgentOnboardingShown: true }), [appState])

  const openPrimeCredits = () =>
    navigation.navigate(WEB_VIEW, {
      uri: primeCreditsLearnMoreUrl(locale) ?? '',
      headerTitle: formatMessage({ id: 'featured_agent.onboarding.prime_credits_header_title' })
    })
  return showsDetails ? (
    <Deck id="featured-agent-onboarding" pages={pagesIn(locale).others} onEnd={close} onLinkPress={openPrimeCredits} />
  ) : (
    <IntroPage onNextPress={() => setShowsDetails(true)} onBackPress={close} />
  )
}
