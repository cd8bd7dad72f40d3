import { ListingStatusCodes } from '../../../base/constants/listings'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { Screen } from '../model/Screen'

/** The listing as the agent's lists know it: with its prices, its ad products and its copy on Sembrio. */
export function useListingCard(): { card: Listing | undefined; readCard: () => Promise<void> } {
  const { editListing: editor, listings } = useStore()
  const step = editor.getScreen(Screen.Summary)
  const { id, statusCode } = editor.originalListing

  const readCard = async () => {
    const { opening } = editor
    if (!id) return
    step.isReading = true
    await listings.updateListingAfterRepost(id, {
      onSuccess: updated => {
        if (!opening.isOver) step.takeCard(updated)
      },
      onFailure: () => {
        if (opening.isOver) return
        step.hasFailed = true
      },
      isLoaderHidden: true,
      isListNeedless: true,
      statusCode: statusCode === ListingStatusCodes.Draft ? statusCode : undefined
    })
    if (!opening.isOver) step.isReading = false
  }
  return { card: step.card, readCard }
}
