import { useStore } from '../../../stores/StoreProvider'
import { Screen } from '../model/Screen'
import { useSaveEverywhere } from '../stack/useSaveEverywhere'

/** Saves what is unsaved, before something is paid for the listing, and goes on when that has worked. */
export function useSaveFirst() {
  const { editListing: editor } = useStore()
  const step = editor.getScreen(Screen.Summary)
  const { choose } = useSaveEverywhere()

  return (work: () => Promise<unknown>): void => {
    const { opening } = editor
    if (!editor.hasUnsavedData) return void step.alone(work)
    const saveAndGoOn = (save: () => Promise<void>) =>
      step.alone(async () => {
        const isSaved = await save().then(
          () => true,
          () => false
        )
        if (isSaved && !opening.isOver) await work()
      })
    void choose(saveAndGoOn)
  }
}
