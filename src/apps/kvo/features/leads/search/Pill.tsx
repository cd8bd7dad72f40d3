import { ListingStatusCodes } from '../../../base/constants/listings'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Label } from '../../../kit/Label'
import type { ListingSuggestion } from '../stores/suggestions'

/** Label that says whether the listing is active. */
export function Pill({ item }: { item: Pick<ListingSuggestion, 'statusCode'> }) {
  const { formatMessage } = useLocalize()
  const isActive = item.statusCode === ListingStatusCodes.Active
  return (
    <Label
      type="secondary"
      bg={isActive ? 'green' : 'grey'}
      text={formatMessage({
        id: isActive ? 'lead.search.listing_status.active' : 'lead.search.listing_status.inactive'
      })}
    />
  )
}
