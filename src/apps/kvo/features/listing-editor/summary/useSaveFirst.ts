import { useStore } from '../../../stores/StoreProvider'
import { Screen } from '../model/Screen'
import { useSaveWithCopy } from '../stack/useSaveWithCopy'

/** Returns a function that saves unsaved changes before other work, and only continues if the save succeeds. */
export function useSaveFirst() {
  const { editListing: editor } = useStore()
  const step = editor.getScreen(Screen.Summary)
  const { choose } = useSaveWithCopy()

  return (work: () => Promise<unknown>): void => {
    const { session } = editor
    if (!editor.hasUnsavedData) return void step.runExclusively(work)
    const saveAndContinue = (save: () => Promise<void>) =>
      step.runExclusively(async () => {
        const isSaved = await save().then(
          () => true,
          () => false
        )
        if (isSaved && !session.isClosed) await work()
      })
    void choose(saveAndContinue)
  }
}
