import { type DocumentPickerAsset, getDocumentAsync } from 'expo-document-picker'

interface DocumentOptions {
  /** MIME types. */
  types: string[]
  allowsMultiple?: boolean
}

/** Lets the agent choose files; none, when it is given up. To be called right after a press, as browsers ask. */
export async function pickDocuments({
  types,
  allowsMultiple = false
}: DocumentOptions): Promise<DocumentPickerAsset[]> {
  const { assets } = await getDocumentAsync({ type: types, multiple: allowsMultiple })
  return assets ?? []
}
