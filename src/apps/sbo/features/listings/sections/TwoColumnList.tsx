import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import type { GlyphName } from '../../../kit/icons/GlyphName'
import { Tooltip } from '../../../kit/tooltip/Tooltip'
import { AttributeField } from './AttributeField'

export interface Attribute {
  label: string
  value: string
  /** Explanation that opens when the attribute is pressed. */
  tooltip?: string
  /** Icon next to the value. Only shown while the listing's tier renews automatically. */
  valueIconName?: GlyphName
  error?: boolean
}

interface TwoColumnListProps {
  /** Falsy entries are left out. */
  data: readonly (Attribute | false | null | undefined)[]
  isExpired?: boolean
  isOnline?: boolean
  isAutoUpgrade?: boolean | null
}

export function TwoColumnList({ data, isExpired, isOnline, isAutoUpgrade }: TwoColumnListProps) {
  const isShown = (entry: (typeof data)[number]): entry is Attribute =>
    Boolean(entry) && !(isExpired && (entry as Attribute).label === translate('listing_expired'))
  return (
    <View style={styles.list}>
      {data.filter(isShown).map(({ tooltip, valueIconName, ...field }) => (
        <View key={field.label} style={styles.cell}>
          {tooltip ? (
            <Tooltip tip={tooltip} label={`${field.label}: ${field.value}. ${tooltip}`}>
              <AttributeField
                {...field}
                underline
                valueIconName={isOnline && isAutoUpgrade ? valueIconName : undefined}
              />
            </Tooltip>
          ) : (
            <AttributeField {...field} />
          )}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  cell: { width: '50%', paddingRight: 12 }
})
