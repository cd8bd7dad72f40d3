import { observer } from 'mobx-react-lite'
import { useStore } from '../../../stores/StoreProvider'
import { AvailabilitySheet, type PieceProps } from '../cardPieces'
import { useListingSheets } from '../list/ListingSheets'
import { ListingAvailabilitySegmentTriggerLocation } from './getPayloadForListingTransparencyEvent'
import { ListingAvailabilityPrompt } from './ListingAvailabilityPrompt'

/** Banner on a listing's card that opens the availability sheet. */
export const CardPrompt = observer(({ listing: { id } }: PieceProps) => {
  const { isMultiselectMode } = useStore().listings
  const sheets = useListingSheets()
  const triggerLocation = ListingAvailabilitySegmentTriggerLocation.Banner
  const open = () => sheets.open(AvailabilitySheet, { listingId: id, triggerLocation })
  return <ListingAvailabilityPrompt listingId={id} onPress={isMultiselectMode ? undefined : open} />
})
