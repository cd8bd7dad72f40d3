import { Surface } from '@vimble/packages/insights'
import { useAtom, useAtomValue } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Breakdown } from '../breakdown/Breakdown'
import { OverviewCards } from '../enums'
import { FeedbackModal } from '../feedback/FeedbackModal'
import { GiveFeedback } from '../feedback/GiveFeedback'
import { selectedCardAtom, showFeedbackModalAtom } from '../state/selectionAtoms'
import { UnifiedLPICoachmark } from '../tour/UnifiedLPICoachmark'
import { SimilarPrices } from './SimilarPrices'
import { UnifiedLPIListingStats } from './UnifiedLPIListingStats'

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
