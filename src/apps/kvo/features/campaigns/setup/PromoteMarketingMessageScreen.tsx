import { useNavigation } from '@react-navigation/native'
import { useContext, useEffect } from 'react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Deck } from '../../../kit/deck/Deck'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'
import { introductionIn } from './onboardings'

/** Onboarding for promoted listings. */
export function PromoteMarketingMessageScreen() {
  const { appState } = useStore()
  const navigation = useNavigation()
  const insets = useContext(SafeAreaInsetsContext)
  // Mark the onboarding as seen, however the agent closes it.
  useEffect(() => () => change(appState, { hasPromoteMarketingMessageScreenShown: true }), [appState])
  return (
    // The stack's header already leaves room for the status bar.
    <SafeAreaInsetsContext value={insets && { ...insets, top: 0 }}>
      <Deck
        id="promote-introduction"
        pages={introductionIn(appState.locale) ?? []}
        onEnd={() => navigation.getParent()?.goBack()}
      />
    </SafeAreaInsetsContext>
  )
}
