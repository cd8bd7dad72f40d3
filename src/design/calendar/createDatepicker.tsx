import { useState } from 'react'
import { StyleSheet, useWindowDimensions, type ViewProps } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { type ControlsOptions, createControls, type PageArrow } from './createControls'
import { createDateCell } from './createDateCell'
import { createDayGrid } from './createDayGrid'
import { createMonthGrid } from './createMonthGrid'
import { createYearsList } from './createYearsList'
import {
  addDays,
  clampDate,
  type DateLimits,
  isDateDisabled,
  isOutsideLimits,
  isSameMonth,
  localDay,
  selectDate,
  startOfMonth
} from './days'
import { type CalendarNames, isMonthYearOnlyFormat, namingOf } from './formats'
import { type YearsView, yearsAround } from './years'

export interface DatepickerProps extends DateLimits, YearsView, ViewProps {
  /** The selected date, or the start and end of the range. */
  selectedDates: Date[]
  /** Called with the whole new selection. */
  onDatesChange?: (dates: Date[]) => void
  dateRange?: boolean
  /** Shows the picker on its own, not below a field. */
  standalone?: boolean
  /** Leaves out the days of neighbouring months. */
  onlyCurrentMonthVisible?: boolean
  /** Disables all dates before this year. */
  disablePreviousYears?: boolean
  /** Date format. If the format has no day, such as "mm/yyyy", the user selects a month. */
  format?: string
  /** Names and date formats. Defaults to the device's own. Must not change while the calendar is open. */
  names?: CalendarNames
}

/** Total width of the screen's left and right margins, in points. */
const SIDES = 32

const startOfYear = (year: number) => new Date(year, 0, 1)
const endOfYear = (year: number) => new Date(year, 11, 31)

/** Creates the month calendar. Its state holds the visible month, but not the selection. */
export function createDatepicker(foundation: Foundation, controlsOptions: ControlsOptions) {
  const { useVimble, Surface, Divider } = foundation
  const DateCell = createDateCell(foundation)
  const DayGrid = createDayGrid(foundation, DateCell)
  const MonthGrid = createMonthGrid(DateCell)
  const YearsList = createYearsList(DateCell)
  const Controls = createControls(foundation, controlsOptions)

  return function Datepicker({
    selectedDates,
    onDatesChange,
    dateRange = false,
    standalone = false,
    minDate,
    maxDate,
    disabledDates,
    onlyCurrentMonthVisible,
    disablePreviousYears = false,
    yearsMode,
    yearsNumber,
    format,
    names,
    style,
    ...rest
  }: DatepickerProps) {
    const naming = namingOf(names)
    const { monthName, yearName } = naming
    const nameYears = (years: number[]) => `${yearName(startOfYear(years[0]!))}–${yearName(startOfYear(years.at(-1)!))}`
    const radius = useVimble().calendarBorderRadius()
    const { width } = useWindowDimensions()
    const thisYear = startOfYear(new Date().getFullYear())
    const earliest = disablePreviousYears ? clampDate(thisYear, { minDate }) : minDate
    const limits = { minDate: earliest, maxDate, disabledDates }

    // Start within the limits: in a month far outside them, both arrows would be disabled.
    const [month, setMonth] = useState(() => clampDate(selectedDates[0] ?? new Date(), limits))
    const [yearsPage, setYearsPage] = useState<number>()
    const showsYears = yearsPage !== undefined
    const isMonthMode = isMonthYearOnlyFormat(format)

    // If the screen changes the selection, show the month of the new date.
    const selection = selectedDates.map(localDay).join()
    const [lastSelection, setLastSelection] = useState(selection)
    if (selection !== lastSelection) {
      setLastSelection(selection)
      if (selectedDates[0] && !selectedDates.some(date => isSameMonth(date, month)))
        setMonth(clampDate(selectedDates[0], limits))
    }

    function onChoose(date: Date) {
      setMonth(date)
      onDatesChange?.(selectDate(date, selectedDates, dateRange))
    }

    function chooseYear(year: number) {
      setMonth(clampDate(new Date(year, month.getMonth(), 1), limits))
      setYearsPage(undefined)
    }

    const yearsOf = (page: number) => yearsAround(month.getFullYear(), { yearsMode, yearsNumber }, page)

    function turnYears(by: number): PageArrow {
      const page = (yearsPage ?? 0) + by
      const years = yearsOf(page)
      return {
        label: nameYears(years),
        disabled: isOutsideLimits(startOfYear(years[0]!), endOfYear(years.at(-1)!), limits),
        onPress: () => setYearsPage(page)
      }
    }

    function turnMonth(by: number): PageArrow {
      const first = startOfMonth(month, by)
      return {
        label: `${monthName(first)} ${yearName(first)}`,
        disabled: isOutsideLimits(first, addDays(startOfMonth(first, 1), -1), limits),
        onPress: () => setMonth(first)
      }
    }

    const turn = showsYears ? turnYears : turnMonth
    let title: string | undefined
    if (showsYears) title = nameYears(yearsOf(yearsPage))
    else if (!isMonthMode) title = monthName(month)

    return (
      <Surface
        backgroundColor={standalone ? undefined : 'fill/neutral/secondary'}
        elevation={standalone ? undefined : 'soft/down/medium'}
        borderRadius={radius}
        borderWidth={standalone ? undefined : 1}
        {...rest}
        style={[styles.box, standalone ? styles.standalone : [styles.floating, { maxWidth: width - SIDES }], style]}
      >
        <Controls
          title={title}
          previous={turn(-1)}
          next={turn(1)}
          year={yearName(month)}
          showsYears={showsYears}
          toggleYears={() => setYearsPage(showsYears ? undefined : 0)}
        />
        <Divider style={styles.divider} />
        {showsYears && (
          <YearsList
            years={yearsOf(yearsPage)}
            shownYear={month.getFullYear()}
            limits={limits}
            naming={naming}
            onChoose={chooseYear}
          />
        )}
        {!showsYears && isMonthMode && (
          <MonthGrid month={month} selectedDates={selectedDates} limits={limits} naming={naming} onChoose={onChoose} />
        )}
        {!showsYears && !isMonthMode && (
          <DayGrid
            month={month}
            showMonth={setMonth}
            selectedDates={selectedDates}
            isDisabled={date => isDateDisabled(date, limits)}
            naming={naming}
            onlyCurrentMonthVisible={onlyCurrentMonthVisible}
            onChoose={onChoose}
          />
        )}
      </Surface>
    )
  }
}

const styles = StyleSheet.create({
  box: { width: 312, paddingTop: 24, paddingBottom: 16 },
  standalone: { alignSelf: 'center' },
  floating: { position: 'absolute', top: '100%' },
  divider: { marginTop: 24, marginBottom: 16 }
})
