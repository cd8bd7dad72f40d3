import { StyleSheet, View } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Listing } from '../../../stores/listings/Listing'
import { ListingAttributeHelper } from './ListingAttributeHelper'

const { actionDateAttribute, expiredDateFormat, Attribute } = ListingAttributeHelper
const { draft, expired } = referenceData.statusCodes

/** Shows when the listing got its current status, and how much time is left until it expires. */
export function RenderAttribute({ listing: { status, statusDate, expiryDate } }: { listing: Listing }) {
  if (status?.code === draft) return null
  return (
    <View style={styles.column}>
      {statusDate ? <Text style={styles.date}>{actionDateAttribute(status?.code, statusDate)}</Text> : null}
      {status?.code === expired ? null : (
        <Attribute attributeKey={translate('time_left')} attributeValue={expiredDateFormat(expiryDate)} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ column: { gap: 4 }, date: { ...Fonts.weight300_12, color: Colors.text02 } })
