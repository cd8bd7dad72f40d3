import { translate } from '../../base/texts/translate'
import { MessageBox } from '../../kit/message/MessageBox'
import { Colors } from '../../kit/styles/Colors'
import type { Listing } from '../../stores/listings/Listing'

/** Says so where a listing lacks details that buyers need. */
export const UpdateNotice = ({ listing }: { listing: Listing }) =>
  listing.extension?.isMigrationUpdateRequired ? (
    <MessageBox
      iconName="alert"
      color={Colors.error}
      description={translate('grace_period_description')}
      style={{ marginBottom: 16 }}
    />
  ) : null
