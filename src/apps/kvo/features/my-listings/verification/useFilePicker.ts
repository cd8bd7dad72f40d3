import { photoLibrary } from '@platform/photoLibrary'
import { pickDocuments } from '@platform/pickDocuments'
import { useState } from 'react'
import { convertDocumentToFileInfo, convertImageToFileInfo, type FileInfo, PDF } from './fileInfo'

/** More photos than anybody hands in at once. */
const photoLimit = 50

/** Lets an agent choose papers or photos. To be called right after a press. */
export function useFilePicker(onFileUpload: (files: FileInfo[]) => void) {
  const [isPickerOpen, setPickerOpen] = useState(false)

  const pick = async (choose: () => Promise<FileInfo[]>) => {
    setPickerOpen(true)
    const files = await choose().catch(() => [])
    setPickerOpen(false)
    if (files.length > 0) onFileUpload(files)
  }
  return {
    isPickerOpen,
    handleDocumentPick: () =>
      pick(async () => (await pickDocuments({ types: [PDF], allowsMultiple: true })).map(convertDocumentToFileInfo)),
    handleImagePick: () =>
      pick(async () => (await photoLibrary.pick({ limit: photoLimit })).media.map(convertImageToFileInfo))
  }
}
