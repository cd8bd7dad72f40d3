import { Surface } from '@vimble/packages/insights'
import { useAtom, useAtomValue, useStore } from 'jotai'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Breakdown } from '../breakdown/Breakdown'
import { OverviewCards } from '../enums'
import { FeedbackModal } from '../feedback/FeedbackModal'
import { GiveFeedback } from '../feedback/GiveFeedback'
import { selectedCardAtom, showFeedbackModalAtom } from '../state/choiceAtoms'
import { leadSplitResultAtom, viewsBreakdownResultAtom } from '../state/resultAtoms'
import { UnifiedLPICoachmark } from '../tour/UnifiedLPICoachmark'
import { SimilarPrices } from './SimilarPrices'
import { UnifiedLPIListingStats } from './UnifiedLPIListingStats'

/** What the breakdown shows is there when the agent chooses it. Nothing is drawn anew for it here. */
function useKeepBreakdownDataSubscribed() {
  const store = useStore()
  useEffect(() => {
    const stops = [leadSplitResultAtom, viewsBreakdownResultAtom].map(atom => store.sub(atom, () => undefined))
    return () => {
      for (const stop of stops) stop()
    }
  }, [store])
}

function Feedback() {
  const [isVisible, setVisible] = useAtom(showFeedbackModalAtom)
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.feedback, { marginBottom: bottom }]}>
      <GiveFeedback />
      <FeedbackModal isVisible={isVisible} onRequestClose={() => setVisible(false)} />
    </View>
  )
}

function BreakdownOfCard() {
  if (useAtomValue(selectedCardAtom) === OverviewCards.Impressions) return null
  return (
    <UnifiedLPICoachmark step={4} arrowDirection="down">
      <Breakdown />
    </UnifiedLPICoachmark>
  )
}

export function UnifiedLPIOverviewTab() {
  useKeepBreakdownDataSubscribed()
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.tab}>
      <UnifiedLPIListingStats />
      <BreakdownOfCard />
      <SimilarPrices />
      <Feedback />
    </Surface>
  )
}

const styles = StyleSheet.create({
  tab: { padding: 16, gap: 24 },
  feedback: { paddingVertical: 16 }
})
