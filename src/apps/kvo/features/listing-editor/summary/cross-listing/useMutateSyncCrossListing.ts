import type { Outcome } from '@core/payments/SinglePayments'
import { ask } from '../../../../base/network/ask'
import { isOutcomeUnknown } from '../../../../base/network/RequestError'
import { useStore } from '../../../../stores/StoreProvider'
import { Screen } from '../../model/Screen'
import { askPartner } from './askPartner'
import { SYNC_CROSS_LISTING } from './queries'

interface Copies {
  sboCrossListing_syncCrossListingFromKVO?: { results?: readonly { success?: boolean }[] | null }
}

/** Puts a copy of the listing on Sembrio, or brings the one there up to date. */
export function useMutateSyncCrossListing(listingId: number | string | undefined) {
  const { editListing: editor, appState } = useStore()

  /** Gives false when there is no new copy, and nothing when the answer was lost. */
  const syncCrossListing = async (): Promise<Outcome> => {
    if (!listingId) return true
    const { opening } = editor
    let isCopied: Outcome = false
    await ask({
      send: () => askPartner<Copies>(appState.locale, SYNC_CROSS_LISTING, { listingIds: [Number(listingId)] }),
      log: 'Error while copying a listing to Sembrio',
      onSuccess: ({ sboCrossListing_syncCrossListingFromKVO: answer }) => {
        isCopied = answer?.results?.every(({ success }) => success) ?? false
        if (!opening.isOver) editor.getScreen(Screen.Summary).handleEnablePostOnSbo(false)
      },
      onFailure: error => {
        if (isOutcomeUnknown(error)) isCopied = undefined
      }
    })
    return isCopied
  }
  return { syncCrossListing }
}
