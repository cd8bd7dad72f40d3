import { useVimble } from '@vimble/packages/agent-profile'
import { useAtomValue } from 'jotai'
import { View } from 'react-native'
import { hasScreen } from '../navigation/lazyScreens'
import { Screen } from '../navigation/Screen'
import { IconWithText } from '../parts/IconWithText'
import { agentProfileAtom } from '../state/profileAtoms'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { AddButton } from './AddButton'
import { aboutDetailsAtom } from './aboutDetailsAtom'
import { getAboutDetailsItems } from './getAboutDetailsItems'

interface AboutAttributesProps {
  scrollToTransactionDetails?: () => void
  navigateToRatingsAndReviews?: () => void
  navigateToEditLanguages: () => void
}

/** Facts about the agent. Facts that can be pressed are underlined. */
export function AboutAttributes({
  scrollToTransactionDetails,
  navigateToRatingsAndReviews,
  navigateToEditLanguages
}: AboutAttributesProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const { reviewsAndRatings, workingSince, agentLanguages, totalTransactions } = useAtomValue(aboutDetailsAtom)
  const isCorporate = useAtomValue(agentProfileAtom)?.accountType === 'CORPORATE'
  const hasNoLanguages = agentLanguages?.length === 0
  const items = getAboutDetailsItems(
    t,
    isCorporate ? undefined : reviewsAndRatings,
    workingSince,
    // Hide the languages if there are none and the app has no screen for adding any.
    hasNoLanguages && !hasScreen(Screen.EditLanguages) ? undefined : agentLanguages,
    totalTransactions,
    {
      onTransactionsPress: scrollToTransactionDetails,
      onRatingsAndReviewsPress: navigateToRatingsAndReviews,
      onEditLanguagesPress: navigateToEditLanguages
    }
  )
  if (items.length === 0) return null
  return (
    <View testID="about-attributes" style={{ gap: spacing('x3') }}>
      {items.map(({ fact, text, icon, color, onPress }, index) =>
        fact === 'languages' && hasNoLanguages ? (
          <IconWithText
            key={fact}
            icon={icon}
            value={
              <AddButton testID="about-language-button" label={t('languages')} onPress={navigateToEditLanguages} />
            }
          />
        ) : (
          <IconWithText
            key={fact}
            testID={`about-attribute-${index}`}
            icon={icon}
            value={text}
            color={color}
            underline={onPress !== undefined && fact !== 'languages'}
            onPress={onPress}
          />
        )
      )}
    </View>
  )
}
