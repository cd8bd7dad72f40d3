import { Text, useVimble } from '@vimble/packages/agent-profile'
import { Button } from '@vimble/packages/agent-profile/Button'
import { StyleSheet, View } from 'react-native'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { VimbleBottomModalWrapper } from './VimbleBottomModalWrapper'

interface ConfirmationModalProps {
  isVisible: boolean
  onClose: () => void
  onConfirm: () => void
  /** Whether the confirmed action is running. */
  isLoading?: boolean
  title: string
  description: string
  confirmButtonText: string
  cancelButtonText?: string
}

/** Asks for confirmation before something is lost. The parent has to close it. */
export function ConfirmationModal({
  isVisible,
  onClose,
  onConfirm,
  isLoading = false,
  title,
  description,
  confirmButtonText,
  cancelButtonText
}: ConfirmationModalProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  return (
    <VimbleBottomModalWrapper isVisible={isVisible} id="confirmation-modal" title={title} onClosePress={onClose}>
      <Text typography="body/m" testID="confirmation-modal-description">
        {description}
      </Text>
      <View style={[styles.buttons, { marginTop: spacing('x6') }]}>
        <Button
          type="secondary"
          testID="confirmation-modal-cancel-button"
          disabled={isLoading}
          onPress={onClose}
          style={styles.button}
        >
          <Button.Text>{cancelButtonText ?? t('common.cancel')}</Button.Text>
        </Button>
        <Button
          type="primary"
          testID="confirmation-modal-confirm-button"
          loading={isLoading}
          disabled={isLoading}
          onPress={onConfirm}
          style={styles.button}
        >
          <Button.Text>{confirmButtonText}</Button.Text>
        </Button>
      </View>
    </VimbleBottomModalWrapper>
  )
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 12 }, button: { flex: 1 } })
