import { pickDocuments } from '@platform/files/pickDocuments'
import { photoLibrary } from '@platform/photos/photoLibrary'
import { useState } from 'react'
import { SnackbarDuration } from '../../../base/constants/common'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { logFailure } from '../../../base/logging/logFailure'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { convertDocumentToFileInfo, convertImageToFileInfo, type FileInfo, PDF } from './fileInfo'

/** Maximum number of photos to pick, which is more than anyone submits at once. */
const photoLimit = 50

/** Lets the agent choose documents or photos. Call the handlers right after a press, as browsers require. */
export function useFilePicker(onFileUpload: (files: FileInfo[]) => void) {
  const { formatMessage } = useLocalize()
  const showSnackbar = useShowSnackbar()
  const [isPickerOpen, setPickerOpen] = useState(false)

  const pick = async (openPicker: () => Promise<FileInfo[]>) => {
    setPickerOpen(true)
    try {
      const files = await openPicker()
      if (files.length > 0) onFileUpload(files)
    } catch (error) {
      // The picker rejects the whole selection if a single file can't be opened.
      logFailure('Error while picking files', error)
      showSnackbar(formatMessage({ id: 'vl.files_unreadable' }), SnackbarDuration.DurationToRead)
    }
    setPickerOpen(false)
  }
  return {
    isPickerOpen,
    handleDocumentPick: () =>
      pick(async () => (await pickDocuments({ types: [PDF], allowsMultiple: true })).map(convertDocumentToFileInfo)),
    handleImagePick: () =>
      pick(async () => (await photoLibrary.pick({ limit: photoLimit })).media.map(convertImageToFileInfo))
  }
}
