import { injectViewId } from '@platform/react/injectViewId'
import { useLastShown } from '@vimble/foundation/useLastShown'
import { ErrorWarningAlertFill } from '@vimble/icons/ErrorWarningAlertFill'
import { Icon, Text, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { ConfirmationModal } from '../../../kit/modal/ConfirmationModal'

interface DeleteConfirmationModalProps {
  /** Name of the label to delete. */
  name?: string
  isVisible: boolean
  onClose: () => void
  onDelete: () => void
  isDeleteLoading?: boolean
}

export function DeleteConfirmationModal({
  name = '',
  isVisible,
  onClose,
  onDelete,
  isDeleteLoading = false
}: DeleteConfirmationModalProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const shownName = useLastShown(name, isVisible)
  return (
    <ConfirmationModal
      id="delete-label"
      isVisible={isVisible}
      title={formatMessage({ id: 'lead.labels.delete.label' })}
      primaryLabel={formatMessage({ id: 'common.delete' })}
      isPrimaryLoading={isDeleteLoading}
      onPressPrimary={onDelete}
      secondaryLabel={formatMessage({ id: 'common.cancel' })}
      onPressSecondary={onClose}
      onClosePress={onClose}
      onBackButtonPress={onClose}
    >
      <View style={[styles.content, { gap: spacing('x2') }]}>
        <Icon icon={ErrorWarningAlertFill} width={40} height={36} color="icon/error/primary" />
        <Text {...injectViewId('delete-confirmation-modal-title')} typography="label/m" style={styles.text}>
          {formatMessage({ id: 'lead.delete.confirmation.title' }, { name: shownName })}
        </Text>
        <Text {...injectViewId('delete-confirmation-modal-description')} typography="body/xs" style={styles.text}>
          {formatMessage({ id: 'lead.delete.confirmation.description' })}
        </Text>
      </View>
    </ConfirmationModal>
  )
}

const styles = StyleSheet.create({ content: { alignItems: 'center' }, text: { textAlign: 'center' } })
