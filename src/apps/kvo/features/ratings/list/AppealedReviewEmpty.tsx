/*
 * Tells the agent that there are no appealed reviews and adds the link to the explanation; the
 * list screen shows it for an empty list under the appealed filter.
 */
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { LearnMore } from './LearnMore'

export function AppealedReviewEmpty() {
  const { appealedReviewEmpty: styles } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <View style={[styles.container, { rowGap: 12 }]}>
      <Text id="appealed-review-empty" style={styles.title}>
        {formatMessage({ id: 'agent_rating_review.empty.appealed' })}
      </Text>
      <LearnMore />
    </View>
  )
}
