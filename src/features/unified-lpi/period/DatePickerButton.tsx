import { ChevronDownSmallOutline } from '@vimble/icons/ChevronDownSmallOutline'
import { Button } from '@vimble/packages/insights/Button'
import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useRef } from 'react'
import { DatePickerCodes } from '../enums'
import { lastSelectedDateRangeAtom, selectedDateIntervalAtom, showDateSelectorModalAtom } from '../state/choiceAtoms'
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics'
import { datePickerCodeToSelection } from './datePickerCodeToSelection'
import { useDatePickerOptions } from './useDatePickerOptions'

/** Reports each newly selected period, but not the old one if the agent leaves the calendar without a new range. */
function useReportedChoice(code: DatePickerCodes) {
  const { trackDatePickerSelection } = useUnifiedLPIAnalytics()
  const { startDate, endDate } = useAtomValue(lastSelectedDateRangeAtom)
  const custom =
    code === DatePickerCodes.Selected
      ? { customStartDate: startDate ?? undefined, customEndDate: endDate ?? undefined }
      : undefined
  const choice = [code, custom?.customStartDate, custom?.customEndDate].join()
  const reported = useRef(choice)

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new choice is reported
  useEffect(() => {
    if (code === DatePickerCodes.Custom || choice === reported.current) return
    reported.current = choice
    trackDatePickerSelection({ selection: datePickerCodeToSelection(code), ...custom })
  }, [choice])
}

/** Shows the period, and opens the list of periods. */
export function DatePickerButton() {
  const code = useAtomValue(selectedDateIntervalAtom)
  const openSelector = useSetAtom(showDateSelectorModalAtom)
  const { trackDatePickerClick } = useUnifiedLPIAnalytics()
  const current = useDatePickerOptions().find(option => option.code === code)
  useReportedChoice(code)

  return (
    <Button
      type="secondary"
      small
      testID="lpi-date-button"
      onPress={() => {
        trackDatePickerClick()
        openSelector(true)
      }}
    >
      <Button.Text>{current?.description ?? ''}</Button.Text>
      <Button.Icon>
        <ChevronDownSmallOutline width={24} />
      </Button.Icon>
    </Button>
  )
}
