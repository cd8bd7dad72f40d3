import { observer } from 'mobx-react-lite'
import { useStore } from '../../../stores/StoreProvider'
import { useListingSheets } from '../list/ListingSheets'
import { type PlaceProps, sheetPlaces } from '../places'
import { ListingAvailabilitySegmentTriggerLocation } from './getPayloadForListingTransparencyEvent'
import { ListingAvailabilityPrompt } from './ListingAvailabilityPrompt'

/** Leads from a listing's card to the answer. */
export const CardPrompt = observer(({ listing: { id } }: PlaceProps) => {
  const { isMultiselectMode } = useStore().listings
  const sheets = useListingSheets()
  const { availability: Sheet } = sheetPlaces
  const triggerLocation = ListingAvailabilitySegmentTriggerLocation.Banner
  const open = Sheet && (() => sheets.open(Sheet, { listingId: id, triggerLocation }))
  return <ListingAvailabilityPrompt listingId={id} onPress={isMultiselectMode ? undefined : open} />
})
