import { useLastShown } from '@vimble/foundation/useLastShown'
import { useEffect } from 'react'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import { BottomSheet } from '../../../kit/sheet/BottomSheet'
import type { Listing } from '../../../stores/listings/Listing'
import { type ListingAction, sheetActionsOf } from './actionTable'
import { type ActionSource, logSheet } from './logAction'

const actionLabels: Record<ListingAction, TextId> = {
  reactivate: 'reactivate',
  readvertise: 'common_readvertise',
  upgrade: 'common_upgrade',
  extend: 'extend_listing',
  cancelAutoUpgrade: 'cancel_auto_upgrade',
  share: 'share_listing',
  duplicate: 'copy_listing',
  offline: 'set_offline',
  delete: 'button_title_delete'
}

interface ListingActionSheetProps {
  source: ActionSource
  /** The bottom sheet is open while this is set. */
  listing?: Listing | null
  /** Runs the selected action. Pass `onAction` of `useListingActions`. */
  onAction: (action: ListingAction, listing: Listing) => void
  onClose: () => void
}

/** Bottom sheet with the actions on a listing. Don't open it if `sheetActionsOf` returns no actions. */
export function ListingActionSheet({ source, listing, onAction, onClose }: ListingActionSheetProps) {
  const shown = useLastShown(listing)
  const isOpenInList = Boolean(listing) && source === 'myListings'
  useEffect(() => {
    if (isOpenInList) logSheet()
  }, [isOpenInList])
  return (
    <BottomSheet
      isOpen={Boolean(listing)}
      title={translate('listing_actions')}
      options={(shown ? sheetActionsOf(shown, source) : []).map(action => ({
        id: action,
        title: translate(actionLabels[action]),
        onPress() {
          onClose()
          if (shown) onAction(action, shown)
        }
      }))}
      onClose={onClose}
    />
  )
}
