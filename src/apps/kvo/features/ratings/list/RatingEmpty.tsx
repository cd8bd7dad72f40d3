import { injectViewId } from '@platform/react/injectViewId'
import { Image } from '@vimble/packages/kelvaro/Image'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Button } from '../../../kit/button/Button'
import { emptyReview } from '../../../kit/images/emptyStates'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { LearnMore } from './LearnMore'
import { useShare } from './useShare'

/** Shown to agents without any reviews. */
export function RatingEmpty() {
  const { agentRatingEmptyView: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const share = useShare('dash-share-blank')
  return (
    <View style={styles.container}>
      <Image {...injectViewId('lead-list-empty')} source={emptyReview} contentFit="contain" style={styles.image} />
      <Text id="agent-rating-review-empty-title" role="heading" type={Text.types.H3} style={styles.title}>
        {formatMessage({ id: 'agent_rating_review.empty.title' })}
      </Text>
      <Text id="agent-rating-review-empty-decription" style={styles.description}>
        {formatMessage({ id: 'agent_rating_review.empty.desc' })}
      </Text>
      <Button
        id="agent-rating-share.cta"
        size={Button.sizes.Large}
        title={{ name: formatMessage({ id: 'agent_rating_review.empty.share' }) }}
        withThrottle
        style={[styles.button, { marginBottom: 16 }]}
        onPress={share}
      />
      <LearnMore />
    </View>
  )
}
