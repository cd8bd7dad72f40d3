import { useStore } from '../../../stores/StoreProvider'
import { useSaveListing } from '../stack/useSaveListing'

/** Saves what is unsaved, before something is paid for the listing. Tells whether to go on. */
export function useSaveFirst() {
  const { editListing: editor } = useStore()
  const { save } = useSaveListing()

  return async (): Promise<boolean> => {
    const { opening } = editor
    if (!editor.hasUnsavedData) return true
    const isSaved = await save().then(
      () => true,
      () => false
    )
    return isSaved && !opening.isOver
  }
}
