import { injectViewId } from '@platform/react/injectViewId'
import { ChevronRightSmallOutline } from '@vimble/icons/ChevronRightSmallOutline'
import { Divider, Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Touchable } from '../../../kit/press/Touchable'

interface HistoricalCardProps {
  title: string
  date: string
  value: string
  currency?: string
  suffix?: string
  onViewFullChart: () => void
}

/** Shows a value of one month, with a link to the chart of all months. */
export function HistoricalCard({ title, date, value, currency, suffix, onViewFullChart }: HistoricalCardProps) {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const link = formatMessage({ id: 'unit_insights.project_detail.view_full_chart.title' })
  return (
    <Surface
      elevation="soft/down/small"
      borderRadius="large"
      borderWidth={1}
      borderColor="border/active/secondary"
      style={{ padding: spacing('x4'), gap: spacing('x2') }}
    >
      <Text typography="caption/s" color="text/active/secondary">
        {title}
      </Text>
      <Text typography="caption/xs" color="text/active/secondary">
        {date}
      </Text>
      <Text typography="label/l">{[currency, value, suffix].filter(Boolean).join(' ')}</Text>
      <Divider />
      <Touchable
        {...injectViewId('view-full-chart')}
        aria-label={`${link}: ${title}`}
        hitSlop={8}
        onPress={onViewFullChart}
        style={styles.link}
      >
        <Text typography="caption/s" color="text/active/secondary">
          {link}
        </Text>
        <Icon icon={ChevronRightSmallOutline} width={24} height={24} color="icon/active/secondary" />
      </Touchable>
    </Surface>
  )
}

const styles = StyleSheet.create({
  link: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }
})
