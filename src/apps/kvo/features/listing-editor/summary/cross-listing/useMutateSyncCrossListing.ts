import { useStore } from '../../../../stores/StoreProvider'
import { Screen } from '../../model/Screen'
import { type Copy, useCopyToSembrio } from './useCopyToSembrio'

/** Copies the open listing to Sembrio, and then removes the offer from the summary. */
export function useMutateSyncCrossListing(listingId: number | string | undefined) {
  const { editListing: editor } = useStore()
  const { copyToSembrio } = useCopyToSembrio()

  const syncCrossListing = async (): Promise<Copy> => {
    if (!listingId) return { isCopied: true }
    const { opening } = editor
    return copyToSembrio(listingId, () => {
      if (!opening.isOver) editor.getScreen(Screen.Summary).handleEnablePostOnSbo(false)
    })
  }
  return { syncCrossListing }
}
