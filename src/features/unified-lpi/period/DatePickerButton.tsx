import { ChevronDownSmallOutline } from '@vimble/icons/ChevronDownSmallOutline'
import { Button } from '@vimble/packages/insights/Button'
import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useRef } from 'react'
import { DatePickerCodes } from '../enums'
import { lastSelectedDateRangeAtom, selectedDateIntervalAtom, showDateSelectorModalAtom } from '../state/selectionAtoms'
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics'
import { datePickerCodeToSelection } from './datePickerCodeToSelection'
import { useDatePickerOptions } from './useDatePickerOptions'

/** Tracks each change of the period. Sends nothing if the agent closes the calendar without selecting a range. */
function useSelectionTracking(code: DatePickerCodes) {
  const { trackDatePickerSelection } = useUnifiedLPIAnalytics()
  const { startDate, endDate } = useAtomValue(lastSelectedDateRangeAtom)
  const custom =
    code === DatePickerCodes.Selected
      ? { customStartDate: startDate ?? undefined, customEndDate: endDate ?? undefined }
      : undefined
  const selectionKey = [code, custom?.customStartDate, custom?.customEndDate].join()
  const trackedKey = useRef(selectionKey)

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new choice is reported
  useEffect(() => {
    if (code === DatePickerCodes.Custom || selectionKey === trackedKey.current) return
    trackedKey.current = selectionKey
    trackDatePickerSelection({ selection: datePickerCodeToSelection(code), ...custom })
  }, [selectionKey])
}

/** Shows the period, and opens the list of periods. */
export function DatePickerButton() {
  const code = useAtomValue(selectedDateIntervalAtom)
  const openSelector = useSetAtom(showDateSelectorModalAtom)
  const { trackDatePickerClick } = useUnifiedLPIAnalytics()
  const current = useDatePickerOptions().find(option => option.code === code)
  useSelectionTracking(code)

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
