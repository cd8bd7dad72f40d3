import { MessageBox } from '../../kit/message/MessageBox'
import { Colors } from '../../kit/styles/Colors'
import { useEditors } from '../../stores/listing-editor/useEditors'
import type { Listing } from '../../stores/listings/Listing'

/** Warns if the listing lacks details that buyers need. */
export function UpdateNotice({ listing }: { listing: Pick<Listing, 'id' | 'extension'> }) {
  const { updateListing } = useEditors()
  const { isMigrationUpdateRequired, isWithinMigrationGracePeriod } = listing.extension ?? {}
  return isMigrationUpdateRequired ? (
    <MessageBox
      gracePeriodProps={{ updateAction: () => updateListing(listing), isOver: !isWithinMigrationGracePeriod }}
      color={Colors.error}
      style={{ marginBottom: 16 }}
    />
  ) : null
}
