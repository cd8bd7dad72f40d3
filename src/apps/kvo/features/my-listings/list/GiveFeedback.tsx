import { settings } from '@platform/build/settings'
import { openExternally } from '@platform/links/outsideLinks'
import { injectViewId } from '@platform/react/injectViewId'
import { type LayoutChangeEvent, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

/** Asks agents for feedback on the screen. */
export function GiveFeedback({ onLayout }: { onLayout?: (event: LayoutChangeEvent) => void }) {
  const { giveFeedback: styles } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId('give-feedback')} style={styles.container} onLayout={onLayout}>
      <IconDorvelle name={IconDorvelle.icons.Star} style={styles.icon} />
      <Text type={Text.types.BodyRegular2} style={styles.textContainer}>
        {formatMessage({ id: 'give_feedback.title' })}
      </Text>
      <Touchable id="give-feedback-button" hitSlop={12} onPress={() => void openExternally(settings.feedbackChat)}>
        <Text type={Text.types.Button2} style={styles.button}>
          {formatMessage({ id: 'give_feedback.btn_feedback' })}
        </Text>
      </Touchable>
    </View>
  )
}
