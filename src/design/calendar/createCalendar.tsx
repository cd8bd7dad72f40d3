import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { webProps } from '../foundation/webProps'
import type { TextFieldFamily } from '../text-field/createTextField'
import type { ControlsOptions } from './createControls'
import { createDateInput } from './createDateInput'
import { createDatepicker, type DatepickerProps } from './createDatepicker'
import { createDateRow } from './createDateRow'
import type { ActionsTestIDs } from './DateFieldProps'
import { isComplete, localDay } from './days'
import { type Naming, namingOf } from './formats'

export interface CalendarProps extends DatepickerProps {
  inputTitle?: string
  inputHelpText?: string
  inputDisabled?: boolean
  hasError?: boolean
  placeholder?: string
  isClearable?: boolean
  onClear?: () => void
  actionsTestIDs?: ActionsTestIDs
  /**
   * Makes the open calendar push down the content below instead of covering it. Needed at the end of a list, because
   * phones can't scroll beyond the list's end.
   */
  pushesContentDown?: boolean
}

export interface CalendarDifferences extends ControlsOptions {
  /** Shows the date in a read-only input. The calendar also opens when the title or the help text is pressed. */
  hasInput?: boolean
}

function formatSelection({ formattedDate }: Naming, [start, end]: Date[], dateRange: boolean, hasInput: boolean) {
  if (!dateRange) return formattedDate(start) ?? ''
  return start || end || hasInput ? `${formattedDate(start) ?? ''} - ${formattedDate(end) ?? ''}` : ''
}

/** Scrolls to the open calendar, which may lie below the edge of the window. */
const scrollIntoViewProps = webProps({
  ref: (picker: HTMLElement | null) => picker?.scrollIntoView({ block: 'nearest', behavior: 'smooth' })
})

/**
 * Creates a date field that opens a month calendar below it, or, if `standalone`, the calendar alone. The selected
 * dates are part of the screen's state. Unless `pushesContentDown` is set, the open calendar covers the content below.
 * If views further down cover the calendar instead, give the view around the field a `zIndex`. In a list, set the
 * `zIndex` on each row (`CellRendererComponent`).
 */
export function createCalendar(
  foundation: Foundation,
  family: TextFieldFamily,
  { hasInput = false, ...controlsOptions }: CalendarDifferences = {}
) {
  const { TextField } = family
  const Datepicker = createDatepicker(foundation, controlsOptions)
  const Row = hasInput ? createDateInput(family) : createDateRow(foundation, family)

  function DateField({
    inputTitle,
    inputHelpText,
    inputDisabled = false,
    hasError = false,
    placeholder,
    isClearable = false,
    onClear,
    actionsTestIDs,
    pushesContentDown = false,
    testID,
    selectedDates,
    onDatesChange,
    dateRange = false,
    minDate,
    maxDate,
    disabledDates,
    onlyCurrentMonthVisible,
    disablePreviousYears,
    yearsMode,
    yearsNumber,
    format,
    names,
    style,
    ...rest
  }: CalendarProps) {
    const naming = namingOf(names)
    const [isOpen, setOpen] = useState(false)

    // Compare dates instead of arrays: screens create a new array with every render.
    const selection = selectedDates.map(localDay).join()
    const hasFullSelection = isComplete(selectedDates, dateRange)
    // biome-ignore lint/correctness/useExhaustiveDependencies: closes whenever the dates change
    useEffect(() => {
      if (hasFullSelection) setOpen(false)
    }, [selection, dateRange])

    function change(dates: Date[]) {
      onDatesChange?.(dates)
      // Choosing the same dates again doesn't change `selectedDates`, so close here.
      if (isComplete(dates, dateRange) && dates.map(localDay).join() === selection) setOpen(false)
    }
    const onToggleDatepicker = () => {
      if (!inputDisabled) setOpen(!isOpen)
    }
    const onClearIconPress = () => {
      onDatesChange?.([])
      onClear?.()
    }

    const field = (
      <TextField error={hasError}>
        {inputTitle ? <TextField.TitleLayout.Title>{inputTitle}</TextField.TitleLayout.Title> : null}
        <Row
          text={formatSelection(naming, selectedDates, dateRange, hasInput)}
          placeholder={placeholder ?? naming.dateFormat()}
          title={inputTitle}
          disabled={inputDisabled}
          expanded={isOpen}
          onToggle={onToggleDatepicker}
          onClear={isClearable ? onClearIconPress : undefined}
          testID={testID && `${testID}-input`}
          actionsTestIDs={actionsTestIDs}
        />
        {inputHelpText ? (
          <TextField.HelperLayout>
            <TextField.HelperLayout.HelpText>{inputHelpText}</TextField.HelperLayout.HelpText>
          </TextField.HelperLayout>
        ) : null}
      </TextField>
    )
    const picker = {
      selectedDates,
      dateRange,
      minDate,
      maxDate,
      disabledDates,
      onlyCurrentMonthVisible,
      disablePreviousYears,
      yearsMode,
      yearsNumber,
      format,
      names
    }
    return (
      <View {...rest} testID={testID} style={[isOpen && styles.open, style]}>
        {hasInput ? (
          <Pressable accessible={false} tabIndex={-1} onPress={onToggleDatepicker}>
            {field}
          </Pressable>
        ) : (
          field
        )}
        {isOpen && (
          <Datepicker
            {...picker}
            {...scrollIntoViewProps}
            style={pushesContentDown && styles.inPlace}
            onDatesChange={change}
          />
        )}
      </View>
    )
  }

  const Calendar = ({ standalone = false, ...calendarProps }: CalendarProps) => {
    const testID = calendarProps.testID || (foundation.defaultTestIDs ? 'vimble-calendar' : undefined)
    if (!standalone) return <DateField {...calendarProps} testID={testID} />
    const { inputTitle, inputHelpText, inputDisabled, hasError, placeholder, isClearable, onClear, ...picker } =
      calendarProps
    const { actionsTestIDs, pushesContentDown, ...rest } = picker
    return <Datepicker {...rest} standalone testID={testID} />
  }
  Calendar.displayName = 'Calendar'
  return Calendar
}

// Keep the open calendar in front of the views after the field, such as another date field.
const styles = StyleSheet.create({ open: { zIndex: 1 }, inPlace: { position: 'relative', top: 0 } })
