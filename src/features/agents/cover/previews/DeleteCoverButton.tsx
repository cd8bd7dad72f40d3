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
  deleted?: TextKey
  onDeleted: () => void
}

/** Deletes the whole cover after a confirmation. */
export function DeleteCoverButton({ label, deleted, onDeleted }: DeleteCoverButtonProps) {
  const t = useAgentsTranslation()
  const [isAsking, setAsking] = useState(false)
  const { triggerDeleteMedia } = useDeleteMedia({ deleted, onDeleted })
  return (
    <>
      <IconLabelButton
        icon={DeleteRemoveGarbageWasteTrashCanOutline}
        label={t(label)}
        testID="delete-cover"
        style={previewStyles.action}
        onPress={() => setAsking(true)}
      />
      <ConfirmationModal
        isVisible={isAsking}
        title={t('cover_delete_title')}
        description={t('cover_delete_description')}
        confirmButtonText={t('photo_delete')}
        onClose={() => setAsking(false)}
        onConfirm={() => {
          setAsking(false)
          triggerDeleteMedia()
        }}
      />
    </>
  )
}
