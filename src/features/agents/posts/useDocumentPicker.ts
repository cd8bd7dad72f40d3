import { reportUnexpected } from '@core/results/ObservableUseCase'
import { pickDocuments } from '@platform/files/pickDocuments'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { waitForFocus } from '../navigation/waitForFocus'
import { rememberPickedFile } from '../parts/pickedFiles'
import { usePreparation } from '../parts/usePreparation'

type PickedDocument = Awaited<ReturnType<typeof pickDocuments>>[number]

interface DocumentPickerOptions {
  /** Called once the agent is on the screen of the picker button again. Never called if that screen was closed. */
  onDocumentSelected: (document: PickedDocument) => void
  onError?: () => void
  /** MIME types. */
  documentTypes?: string[]
}

/** Lets the agent pick a document. Call `pickDocument` right after a press, because browsers require that. */
export function useDocumentPicker({
  onDocumentSelected,
  onError,
  documentTypes = ['application/pdf']
}: DocumentPickerOptions) {
  const navigation = useAgentsNavigation()
  const { prepare } = usePreparation()
  const pickDocument = async (): Promise<void> => {
    try {
      const [document] = await prepare(pickDocuments({ types: documentTypes }))
      if (!document) return
      const { uri, name, mimeType, size } = document
      // In browsers, the agent can still pick a file of another type.
      if (mimeType && !documentTypes.includes(mimeType)) return onError?.()
      rememberPickedFile(uri, { name, type: mimeType, size })
      await waitForFocus(navigation)
      onDocumentSelected(document)
    } catch (error) {
      reportUnexpected(error)
      onError?.()
    }
  }
  return { pickDocument }
}
