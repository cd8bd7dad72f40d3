import { DeleteRemoveGarbageWasteTrashCanOutline } from '@vimble/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import { useState } from 'react'
import { ConfirmationModal } from '../../parts/ConfirmationModal'
import { IconLabelButton } from '../../parts/IconLabelButton'
import { type TextKey, useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { previewStyles } from './previewStyles'
import { useDeleteMedia } from './useDeleteMedia'

interface DeleteCoverButtonProps {
  label: TextKey
  /** Message after the deletion. */
  successMessage?: TextKey
  onDeleted: () => void
}

/** Deletes the whole cover after a confirmation. */
export function DeleteCoverButton({ label, successMessage, onDeleted }: DeleteCoverButtonProps) {
  const t = useAgentsTranslation()
  const [isConfirming, setConfirming] = useState(false)
  const { triggerDeleteMedia } = useDeleteMedia({ successMessage, onDeleted })
  return (
    <>
      <IconLabelButton
        icon={DeleteRemoveGarbageWasteTrashCanOutline}
        label={t(label)}
        testID="delete-cover"
        style={previewStyles.action}
        onPress={() => setConfirming(true)}
      />
      <ConfirmationModal
        isVisible={isConfirming}
        title={t('cover_delete_title')}
        description={t('cover_delete_description')}
        confirmButtonText={t('photo_delete')}
        onClose={() => setConfirming(false)}
        onConfirm={() => {
          setConfirming(false)
          triggerDeleteMedia()
        }}
      />
    </>
  )
}
