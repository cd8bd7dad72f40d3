import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Button } from '../../../kit/button/Button'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useShare } from './useShare'

/** Fixed footer with a button to request reviews. */
export function RequestReview() {
  const { requestReview: themeStyles, colors } = useTheme()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const share = useShare('dash-share-bottom')
  return (
    <View style={[themeStyles.footer, styles.bar, { paddingBottom: 12 + bottom }]} onLayout={useFooterLayout()}>
      <View style={styles.words}>
        <Text type={Text.types.BodyBold1}>{formatMessage({ id: 'agent_rating_review.share.title' })}</Text>
        <Text type={Text.types.Caption} style={{ color: colors.textSecondary }}>
          {formatMessage({ id: 'agent_rating_review.share.desc' })}
        </Text>
      </View>
      <Button
        id="request-review"
        icon={{ name: IconDorvelle.icons.Share }}
        title={{ name: formatMessage({ id: 'agent_rating_review.empty.share' }) }}
        withThrottle
        onPress={share}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingVertical: 12 },
  words: { flexGrow: 1, flexBasis: 110 }
})
