import { toDay } from '@core/dates/days'
import { formatDate } from '@core/dates/formatDate'
import { useDateRange } from '@core/dates/useDateRange'
import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { useNavigation } from '@react-navigation/native'
import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { Surface, Text, useVimble } from '@vimble/packages/insights'
import { Button, IconButton } from '@vimble/packages/insights/Button'
import { Calendar } from '@vimble/packages/insights/Calendar'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTexts } from '../texts/useTexts'
import { clearDatePickerBridge, getDatePickerBridge } from './datePickerBridge'

const hairline = themedStyle(
  ({ color }: Vimble): ViewStyle => ({ borderColor: color('border/inactive/primary'), borderTopWidth: 1 })
)
const between = themedStyle(
  ({ color, spacing }: Vimble): ViewStyle => ({
    width: 1,
    marginHorizontal: spacing('x4'),
    backgroundColor: color('border/inactive/primary')
  })
)

/** The calendar in which the agent selects a range, which may be a single day. */
export function UnifiedLPIDatePickerScreen() {
  const t = useTexts()
  const vimble = useVimble()
  const isNarrow = useWindowDimensions().width < 360
  const insets = useSafeAreaInsets()
  const measureFooter = useFooterLayout(insets.bottom)
  const { goBack } = useNavigation()
  const [bridge] = useState(getDatePickerBridge)
  const { start, end, clear, calendar } = useDateRange(bridge?.startDate, bridge?.endDate)

  function apply() {
    clearDatePickerBridge()
    bridge?.apply({ startDate: toDay(start), endDate: toDay(end) })
    goBack()
  }

  const day = (title: string, date?: Date) => (
    <View style={styles.column}>
      <Text typography="caption/xs" color="text/active/secondary">
        {title}
      </Text>
      <Text typography="label/m" numberOfLines={1}>
        {formatDate(date, 'D MMM YYYY') || '–'}
      </Text>
    </View>
  )

  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}
    >
      <View style={styles.header}>
        <IconButton type="tertiary" aria-label={t('unifiedLPI.back')} onPress={goBack}>
          <ArrowLeftOutline />
        </IconButton>
        <Text typography={isNarrow ? 'title/xs' : 'title/s'} numberOfLines={1} role="heading" style={styles.title}>
          {t('datePicker.calendar_title')}
        </Text>
      </View>
      <ScrollView contentContainerStyle={styles.calendar}>
        <Calendar {...calendar} testID="lpi-calendar" />
      </ScrollView>
      <View onLayout={measureFooter} style={[hairline(vimble), styles.footer]}>
        <View style={styles.row}>
          {day(t('datePicker.start'), start)}
          <View style={between(vimble)} />
          {day(t('datePicker.end'), end)}
        </View>
        <View style={[styles.row, styles.buttons]}>
          <Button type="secondary" style={styles.column} disabled={!start} onPress={clear}>
            <Button.Text>{t('datePicker.clear')}</Button.Text>
          </Button>
          <Button type="primary" style={styles.column} disabled={!start || !end} onPress={apply}>
            <Button.Text>{t('datePicker.apply')}</Button.Text>
          </Button>
        </View>
      </View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  title: { flex: 1, paddingRight: 16 },
  calendar: { flexGrow: 1, justifyContent: 'center', paddingVertical: 8 },
  footer: { padding: 16, gap: 16 },
  row: { flexDirection: 'row' },
  buttons: { gap: 12 },
  column: { flex: 1 }
})
