import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { webProps } from '../foundation/webProps'
import { LARGEST_SCALE } from './createControls'
import type { DateCell } from './createDateCell'
import { addDays, daysAround, isSameMonth, localDay, placeInSelection } from './days'
import type { Naming } from './formats'

interface DayGridProps {
  /** Any date in the visible month. */
  month: Date
  showMonth: (month: Date) => void
  selectedDates: Date[]
  isDisabled: (date: Date) => boolean
  naming: Naming
  onlyCurrentMonthVisible?: boolean
  onChoose: (date: Date) => void
}

const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 }

export function createDayGrid({ Text }: Foundation, DateCell: DateCell) {
  return function DayGrid({
    month,
    showMonth,
    selectedDates,
    isDisabled,
    naming,
    onlyCurrentMonthVisible,
    onChoose
  }: DayGridProps) {
    const days = daysAround(month)
    const today = localDay(new Date())
    const [spoken] = useState(naming.dateSpeaker)
    const [weekdays] = useState(() => days.slice(0, 7).map(day => [day.getDay(), naming.weekdayName(day)] as const))
    const cells = useRef(new Map<number, View | null>())
    const [focused, setFocused] = useState<Date>()

    // Tab moves the focus to a single day, and the arrow keys move on from there.
    const own = days.filter(day => isSameMonth(day, month) && !isDisabled(day))
    const entry =
      own.find(day => focused && localDay(day) === localDay(focused)) ??
      own.find(day => placeInSelection(day, selectedDates).selected) ??
      own.find(day => localDay(day) === today) ??
      own[0]

    const isMoving = useRef(false)
    useEffect(() => {
      if (isMoving.current && focused) cells.current.get(localDay(focused))?.focus()
      isMoving.current = false
    }, [focused])

    function move(event: KeyboardEvent) {
      const step = steps[event.key]
      if (!step || !entry) return
      event.preventDefault()
      let next = addDays(entry, step)
      // Skip disabled days, but stop at the limits.
      for (let tries = 0; isDisabled(next) && tries < days.length; tries += 1) next = addDays(next, step)
      if (isDisabled(next)) return
      isMoving.current = true
      setFocused(next)
      if (!isSameMonth(next, month)) showMonth(next)
    }

    return (
      <View style={styles.grid} {...webProps({ onKeyDown: move })}>
        {weekdays.map(([day, name]) => (
          <View key={day} style={[styles.day, styles.weekday]}>
            <Text typography="caption/xs" color="text/active/secondary" maxFontSizeMultiplier={LARGEST_SCALE}>
              {name}
            </Text>
          </View>
        ))}
        {days.map(day => {
          const key = localDay(day)
          const isOutside = !isSameMonth(day, month)
          if (isOutside && onlyCurrentMonthVisible) return <View key={key} style={styles.day} />
          return (
            <DateCell
              key={key}
              ref={cell => {
                cells.current.set(key, cell)
              }}
              {...placeInSelection(day, selectedDates)}
              isCurrent={key === today}
              isOutside={isOutside}
              disabled={isDisabled(day)}
              aria-label={spoken(day)}
              tabIndex={day === entry ? 0 : -1}
              style={styles.day}
              onFocus={() => setFocused(day)}
              onPress={() => onChoose(day)}
            >
              {String(day.getDate())}
            </DateCell>
          )
        })}
      </View>
    )
  }
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center', width: 280 },
  day: { width: 40, height: 40, marginBottom: 8 },
  weekday: { alignItems: 'center', justifyContent: 'center' }
})
