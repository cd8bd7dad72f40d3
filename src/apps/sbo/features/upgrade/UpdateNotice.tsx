import { translate } from '../../base/texts/translate'
import { MessageBox } from '../../kit/message/MessageBox'
import { Colors } from '../../kit/styles/Colors'
import { useEditors } from '../../stores/listing-editor/useEditors'
import type { Listing } from '../../stores/listings/Listing'

/** Says so where a listing lacks details that buyers need. */
export function UpdateNotice({ listing }: { listing: Pick<Listing, 'id' | 'extension'> }) {
  const { updateListing } = useEditors()
  const { isMigrationUpdateRequired, isWithinMigrationGracePeriod } = listing.extension ?? {}
  if (!isMigrationUpdateRequired) return null
  const update = () => updateListing(listing)
  const content = isWithinMigrationGracePeriod
    ? { gracePeriodProps: { updateAction: update } }
    : {
        iconName: 'alert' as const,
        description: translate('grace_after_desc'),
        actionLabel: translate('update_now'),
        onPressAction: update
      }
  return <MessageBox {...content} color={Colors.error} style={{ marginBottom: 16 }} />
}
