import { injectViewId } from '@platform/react/injectViewId'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { Image } from '@vimble/packages/kelvaro/Image'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { thumbsUpBanner } from '../../../kit/images/notices'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'

export interface FeedbackOutcomeProps {
  titleTranslationId: TextId
  descriptionTranslationId: TextId
  onClose: () => void
}

/** Success message that replaces a form after it has been sent. */
export function FeedbackSuccessView({ titleTranslationId, descriptionTranslationId, onClose }: FeedbackOutcomeProps) {
  const { formatMessage } = useLocalize()
  const styles = useStyles(StyleType.UnitInsight)
  const { spacing } = useVimble()
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={{ flex: 1 }}>
      <View style={styles.missingAddressSuccessContainer}>
        <View style={styles.missingAddressSuccessContent}>
          <Image
            source={thumbsUpBanner}
            alt="Thumbs Up Banner"
            contentFit="contain"
            style={{ width: 240, height: 72 }}
          />
          <View role="status" style={styles.missingAddressSuccessTextContainer}>
            <Text role="heading" typography="label/l" style={{ textAlign: 'center' }}>
              {formatMessage({ id: titleTranslationId })}
            </Text>
            <Text typography="body/xs" style={{ textAlign: 'center' }}>
              {formatMessage({ id: descriptionTranslationId })}
            </Text>
          </View>
        </View>
      </View>
      <Surface
        elevation="soft/up/large"
        backgroundColor="fill/neutral/secondary"
        style={[styles.missingAddressSubmitContainer, { paddingBottom: bottom + spacing('x4') }]}
      >
        <Button {...injectViewId('feedback-done')} onPress={onClose}>
          <Button.Text>{formatMessage({ id: 'common.done' })}</Button.Text>
        </Button>
      </Surface>
    </View>
  )
}
