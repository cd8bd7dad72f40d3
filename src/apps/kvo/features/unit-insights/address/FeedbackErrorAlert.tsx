import { injectViewId } from '@platform/react/injectViewId'
import { Alert } from '@vimble/packages/kelvaro/Alert'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import type { FeedbackOutcomeProps } from './FeedbackSuccessView'

/** Error message next to a form that couldn't be sent. */
export function FeedbackErrorAlert({ titleTranslationId, descriptionTranslationId, onClose }: FeedbackOutcomeProps) {
  const { formatMessage } = useLocalize()
  const { missingAddressAlert } = useStyles(StyleType.UnitInsight)
  return (
    <Alert {...injectViewId('feedback-failure')} role="alert" color="red" style={missingAddressAlert}>
      <Alert.Layout>
        <Alert.Layout.Title>{formatMessage({ id: titleTranslationId })}</Alert.Layout.Title>
        <Alert.Layout.BodyText numberOfLines={undefined}>
          {formatMessage({ id: descriptionTranslationId })}
        </Alert.Layout.BodyText>
      </Alert.Layout>
      <Alert.CloseButton onPress={onClose} />
    </Alert>
  )
}
