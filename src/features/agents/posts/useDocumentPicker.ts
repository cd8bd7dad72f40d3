import { reportUnexpected } from '@core/results/ObservableUseCase'
import { pickDocuments } from '@platform/pickDocuments'
import { rememberPickedFile } from '../parts/pickedFiles'

type PickedDocument = Awaited<ReturnType<typeof pickDocuments>>[number]

interface DocumentPickerOptions {
  onDocumentSelected: (document: PickedDocument) => void
  onError?: () => void
  /** MIME types. */
  documentTypes?: string[]
}

/** Lets the agent pick a document. Call `pickDocument` right after a press, because browsers require that. */
export const useDocumentPicker = ({
  onDocumentSelected,
  onError,
  documentTypes = ['application/pdf']
}: DocumentPickerOptions) => ({
  pickDocument: async (): Promise<void> => {
    try {
      const [document] = await pickDocuments({ types: documentTypes })
      if (!document) return
      const { uri, name, mimeType, size } = document
      // In browsers, the agent can still pick a file of another type.
      if (mimeType && !documentTypes.includes(mimeType)) return onError?.()
      rememberPickedFile(uri, { name, type: mimeType, size })
      onDocumentSelected(document)
    } catch (error) {
      reportUnexpected(error)
      onError?.()
    }
  }
})
