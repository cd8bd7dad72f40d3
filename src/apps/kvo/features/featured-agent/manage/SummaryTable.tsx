import { dayjs } from '@core/dates/dayjs'
import { readDate } from '@core/dates/readDate'
import { type Ref, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { numberWithCommas } from '../../../base/formats/numbers'
import type { TextId } from '../../../base/texts/Texts'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { getCurrentBooking, getIsBookingDateInFuture } from '../../../stores/featured-agent/bookings'
import type { FeaturedAgentBooking } from '../../../stores/featured-agent/FeaturedAgentSlot'

interface SummaryTableProps {
  ref?: Ref<View>
  bookingData: FeaturedAgentBooking
  isLatestBooking: boolean
  onHeaderPress: (booking: FeaturedAgentBooking, isOpening: boolean) => void
}

function stateOf(booking: FeaturedAgentBooking): TextId {
  if (getIsBookingDateInFuture(booking)) return 'featured_agent.summary.upcoming'
  return getCurrentBooking([booking]) ? 'featured_agent.summary.running' : 'featured_agent.summary.over'
}

/** Dates, cost and results of one booking. */
export function SummaryTable({ ref, bookingData, isLatestBooking, onHeaderPress }: SummaryTableProps) {
  const { colors, featuredagentSummaryTab: themeStyles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const [isOpen, setOpen] = useState(isLatestBooking)
  const { startDate, endDate, credits, impressions, clicks } = bookingData
  const formatDay = (day: string) => formatISODateForCurrentLocale(day, 'DD MMM YYYY', locale)
  const figureOf = (figure: number | null | undefined) =>
    typeof figure === 'number' ? numberWithCommas(figure) : undefined
  const days = (readDate(endDate) ?? dayjs()).diff(readDate(startDate) ?? dayjs(), 'day') + 1
  const rows: [TextId, string | undefined][] = [
    ['featured_agent.booking.first_day', formatDay(startDate)],
    ['featured_agent.booking.last_day', formatDay(endDate)],
    ['featured_agent.summary.credits', figureOf(credits)],
    ['featured_agent.summary.impressions', figureOf(impressions)],
    ['featured_agent.summary.clicks', figureOf(clicks)]
  ]
  const toggle = () => {
    setOpen(!isOpen)
    onHeaderPress(bookingData, !isOpen)
  }
  return (
    <View ref={ref} style={themeStyles.container}>
      <Touchable id="summary-header" role="button" aria-expanded={isOpen} style={styles.header} onPress={toggle}>
        <Text type={Text.types.BodyBold1} style={styles.title}>
          {formatMessage({ id: 'featured_agent.summary.period' }, { days, date: formatDay(startDate) })}
        </Text>
        <Text id="summary-state" type={Text.types.Caption}>
          {formatMessage({ id: stateOf(bookingData) })}
        </Text>
        <IconDorvelle
          name={isOpen ? IconDorvelle.icons.ChevronUp : IconDorvelle.icons.ChevronDown}
          style={[styles.icon, { color: colors.textSecondary }]}
        />
      </Touchable>
      {isOpen &&
        rows.map(([id, text]) =>
          text ? (
            <View key={id} style={styles.row}>
              <Text>{formatMessage({ id })}</Text>
              <Text type={Text.types.BodyBold1}>{text}</Text>
            </View>
          ) : null
        )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', columnGap: 8, minHeight: 44 },
  title: { flex: 1 },
  icon: { fontSize: 20 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', columnGap: 8, minHeight: 36 }
})
