import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { inBrowser } from '../foundation/inBrowser'
import type { TextFieldFamily } from '../text-field/createTextField'
import type { ControlsLook } from './createControls'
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
  /** The open calendar moves what follows down. On phones nobody can scroll to what hangs out of a list's end. */
  opensInPlace?: boolean
}

export interface CalendarDifferences extends ControlsLook {
  /** The field shows its date in an input, and answers to a touch on its title and its help text, too. */
  hasInput?: boolean
}

function describe({ formattedDate }: Naming, [start, end]: Date[], dateRange: boolean, hasInput: boolean) {
  if (!dateRange) return formattedDate(start) ?? ''
  return start || end || hasInput ? `${formattedDate(start) ?? ''} - ${formattedDate(end) ?? ''}` : ''
}

/** The calendar of a field low on the page opens below the edge of the window. */
const intoView = inBrowser({
  ref: (picker: HTMLElement | null) => picker?.scrollIntoView({ block: 'nearest', behavior: 'smooth' })
})

/**
 * A date field that opens a month calendar below itself, or that calendar alone. The screen keeps the dates.
 * Unless it `opensInPlace`, the open calendar lies over what follows the field in the same view; a view around the
 * field needs a `zIndex` to lie over what follows it, and so does each row of a list (`CellRendererComponent`).
 */
export function createCalendar(
  foundation: Foundation,
  family: TextFieldFamily,
  { hasInput = false, ...look }: CalendarDifferences = {}
) {
  const { TextField } = family
  const Datepicker = createDatepicker(foundation, look)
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
    opensInPlace = false,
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

    // Screens make their lists anew at each redraw: only other dates are a choice.
    const selection = selectedDates.map(localDay).join()
    const isChosen = isComplete(selectedDates, dateRange)
    // biome-ignore lint/correctness/useExhaustiveDependencies: the dates decide
    useEffect(() => {
      if (isChosen) setOpen(false)
    }, [selection, dateRange])

    function change(dates: Date[]) {
      onDatesChange?.(dates)
      // The same choice once more changes nothing that the screen could pass back.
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
          text={describe(naming, selectedDates, dateRange, hasInput)}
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
          <Datepicker {...picker} {...intoView} style={opensInPlace && styles.inPlace} onDatesChange={change} />
        )}
      </View>
    )
  }

  const Calendar = ({ standalone = false, ...given }: CalendarProps) => {
    const testID = given.testID || (foundation.defaultTestIDs ? 'vimble-calendar' : undefined)
    if (!standalone) return <DateField {...given} testID={testID} />
    const { inputTitle, inputHelpText, inputDisabled, hasError, placeholder, isClearable, onClear, ...picker } = given
    const { actionsTestIDs, opensInPlace, ...rest } = picker
    return <Datepicker {...rest} standalone testID={testID} />
  }
  Calendar.displayName = 'Calendar'
  return Calendar
}

// The picker lies over what follows the field, which may be another calendar.
const styles = StyleSheet.create({ open: { zIndex: 1 }, inPlace: { position: 'relative', top: 0 } })
