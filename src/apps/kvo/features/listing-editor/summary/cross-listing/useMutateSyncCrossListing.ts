import { useStore } from '../../../../stores/StoreProvider'
import { Screen } from '../../model/Screen'
import { type Copy, useCopyToSembrio } from './useCopyToSembrio'

/** Copies the open listing to Sembrio. Once the service has responded, deselects that option in the summary. */
export function useMutateSyncCrossListing(listingId: number | string | undefined) {
  const { editListing: editor } = useStore()
  const { copyToSembrio } = useCopyToSembrio()

  const syncCrossListing = async (): Promise<Copy> => {
    if (!listingId) return { isCopied: true }
    const { session } = editor
    return copyToSembrio(listingId, () => {
      if (!session.isClosed) editor.getScreen(Screen.Summary).handleEnablePostOnSbo(false)
    })
  }
  return { syncCrossListing }
}
