import { injectViewId } from '@platform/react/injectViewId'
import { ChevronRightSmallFill } from '@vimble/icons/ChevronRightSmallFill'
import { Icon, Surface, Text } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { PastCampaign } from '../CampaignReportService'
import { periodOf } from './campaignDates'

interface ListItemProps {
  item: PastCampaign
  handlePress: (item: PastCampaign) => void
}

/** A past campaign with its dates and status. */
export function ListItem({ item, handlePress }: ListItemProps) {
  const { formatMessage } = useLocalize()
  const { campaignId, statusCode } = item
  return (
    <Surface.Pressable
      {...injectViewId('past-campaign-item')}
      role="button"
      style={styles.item}
      onPress={() => handlePress(item)}
    >
      <View style={styles.texts}>
        <View style={styles.row}>
          <Text {...injectViewId('campaign-duration')} typography="label/s" style={styles.period}>
            {periodOf(item)}
          </Text>
          <Text {...injectViewId('campaign-status')} typography="body/xs" color="text/active/secondary">
            {formatMessage({ id: `promote_listing.campaign_status_code.${statusCode}`, defaultMessage: statusCode })}
          </Text>
        </View>
        <Text {...injectViewId('campaign-id')} typography="body/xs" color="text/active/secondary">
          {`ID: ${campaignId}`}
        </Text>
      </View>
      <View {...injectViewId('past-campaign-arrow-icon')}>
        <Icon icon={ChevronRightSmallFill} width={24} height={24} color="icon/active/primary" />
      </View>
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  texts: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  period: { flexGrow: 1 }
})
