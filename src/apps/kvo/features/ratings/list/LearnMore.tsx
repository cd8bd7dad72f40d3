/*
 * Shows a link that opens the page about ratings in the web view modal. The address depends on the
 * current locale, and `observer` renders the link again when the agent changes the language, so
 * the address and the language stay in step.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { agentRatingLearnMoreUrl } from '../../../base/addresses/pageUrls'
import { MODAL_WEB_VIEW } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { openURL } from '../../../kit/links/openURL'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'

/** Link to a page that explains the ratings. */
export const LearnMore = observer(() => {
  const { appState } = useStore()
  const { colors } = useTheme()
  const { formatMessage } = useLocalize()
  const uri = agentRatingLearnMoreUrl(appState.locale)
  // Without an address for the locale the link is left out, so parents can place this component
  // without a check of their own.
  if (!uri) return null
  return (
    <Touchable
      id="agent-rating-review-learn-more"
      role="link"
      hitSlop={6}
      style={styles.link}
      onPress={() =>
        openURL(MODAL_WEB_VIEW, { uri, headerTitle: formatMessage({ id: 'agent_rating_review.empty.faq' }) })
      }
    >
      <Text type={Text.types.Button2} style={{ color: colors.link }}>
        {formatMessage({ id: 'agent_rating_review.empty.learn_more' })}
      </Text>
      <IconDorvelle
        {...injectViewId('arr-learn-more-arrow-right-icon')}
        name={IconDorvelle.icons.ArrowRight}
        style={[styles.arrow, { color: colors.link }]}
      />
    </Touchable>
  )
})

/**
 * The row is at least 32 high, and the `hitSlop` of 6 above and below makes that 44 for a finger.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 32 },
  arrow: { fontSize: 14 }
})
