import { useFocusEffect } from '@react-navigation/native'
import { Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { useAtomValue } from 'jotai'
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { hasScreen } from '../navigation/lazyScreens'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { packageTypeAtom } from '../state/profileAtoms'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { useProfileEvents } from '../useProfileEvents'
import { FeedbackButton } from './FeedbackButton'
import { FeedbackType } from './FeedbackType'
import { useFeedbackStorage } from './useFeedbackStorage'

const packagesWithoutFeedback = ['BRONZE', 'STANDARD', 'TRIAL']

/** Asks the agent what they think of the profile page. */
export function Feedback() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const report = useProfileEvents()
  const navigation = useAgentsNavigation()
  const packageType = useAtomValue(packageTypeAtom)
  const { isVisible, selectedFeedback, refreshVisibility } = useFeedbackStorage()
  useFocusEffect(refreshVisibility)

  const giveFeedback = useCallback(
    (type: FeedbackType) => {
      report('click_feedback', { feedback_type: type === FeedbackType.Like ? 'thumb_up' : 'thumb_down' })
      navigation.navigate(Screen.AddFeedback, { type })
    },
    [report, navigation]
  )

  const canGiveFeedback =
    !packagesWithoutFeedback.includes(packageType?.toUpperCase() ?? '') && hasScreen(Screen.AddFeedback)
  if (!isVisible || !canGiveFeedback) return null
  return (
    <Surface
      testID="feedback"
      backgroundColor="fill/neutral/primary"
      borderColor="border/active/primary"
      borderWidth={1}
      style={[
        styles.card,
        { marginHorizontal: spacing('x4'), marginBottom: spacing('x4'), padding: spacing('x4'), gap: spacing('x5') }
      ]}
    >
      <Text typography="label/xs" style={styles.question}>
        {t('feedback')}
      </Text>
      <View style={[styles.row, { gap: spacing('x5') }]}>
        {Object.values(FeedbackType).map(type => (
          <FeedbackButton key={type} type={type} isSelected={selectedFeedback === type} onPress={giveFeedback} />
        ))}
      </View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', borderRadius: 16 },
  question: { flex: 1 },
  row: { flexDirection: 'row' }
})
