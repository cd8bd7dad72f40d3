import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { AnalyticsTracks } from '../../../base/analytics/AnalyticsTracks'
import { DateFormatter } from '../../../base/formats/DateFormatter'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Lead } from '../../../stores/leads/Lead'
import { LeadSourcesMap } from '../LeadSourcesMap'
import { LEAD_INTEREST_SHOWN_HISTORY } from '../routes'

interface InterestHistoryListProps {
  lead?: Lead
  /** Maximum number of enquiries to list. Defaults to all. */
  numberOfHistoriesShown?: number
  /** Adds a button that opens the full list, if there are more entries. */
  showViewMore?: boolean
}

/** Lists the enquirer's enquiries. */
export function InterestHistoryList({ lead, numberOfHistoriesShown, showViewMore = false }: InterestHistoryListProps) {
  const navigation = useNavigation<ScreenNavigation>()
  const histories = lead?.insights?.histories ?? []
  const shown = histories.slice(0, numberOfHistoriesShown)
  const viewMore = () => {
    AnalyticsTracks.viewMoreTrack()
    navigation.navigate(LEAD_INTEREST_SHOWN_HISTORY)
  }
  return (
    <View>
      {shown.length === 0 ? <Text style={styles.date}>{translate('lead_history_empty')}</Text> : null}
      {shown.map(({ source, timestamp }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two entries may have the same time
        <View key={index} style={styles.row}>
          <Text style={styles.source}>{LeadSourcesMap[source ?? ''] ?? source}</Text>
          <Text style={styles.date}>{DateFormatter.dateWith12HourTimeFormat(timestamp)}</Text>
        </View>
      ))}
      {showViewMore && shown.length < histories.length ? (
        <Button title={translate('lead_history_view_more')} onPress={viewMore} textStyle={styles.more} />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12, paddingVertical: 10 },
  source: { ...Fonts.weight500_14, color: Colors.text },
  date: { ...Fonts.weight300_14, color: Colors.text02 },
  more: { color: Colors.primaryBrandingColor }
})
