import { DatePickerCodes, LpiDatePickerSelection } from '../enums'

const selections: Record<string, LpiDatePickerSelection> = {
  [DatePickerCodes.Past7Days]: LpiDatePickerSelection.Past7Days,
  [DatePickerCodes.Past30Days]: LpiDatePickerSelection.Past30Days,
  [DatePickerCodes.Past60Days]: LpiDatePickerSelection.Past60Days,
  [DatePickerCodes.Past180Days]: LpiDatePickerSelection.Past180Days,
  [DatePickerCodes.Custom]: LpiDatePickerSelection.Custom,
  [DatePickerCodes.Selected]: LpiDatePickerSelection.Custom
}

/** Returns a period's name in analytics events. */
export const datePickerCodeToSelection = (code: string): LpiDatePickerSelection =>
  selections[code] ?? LpiDatePickerSelection.Past30Days
