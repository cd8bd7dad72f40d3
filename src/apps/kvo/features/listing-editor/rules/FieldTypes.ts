/** Names of the components that render fields. */
export const FieldTypes = {
  Text: 'text',
  Images: 'images',
  Videos: 'videos',
  Radio: 'radio',
  RadioGroup: 'radioGroup',
  Location: 'location',
  TextFieldDefaultHelperText: 'textFieldDefaultHelperText',
  SideBySide: 'sideBySide',
  Dropdown: 'dropdown',
  SlideUpDropdown: 'slideUpDropdown',
  ToggleButtonGroup: 'toggleButtonGroup',
  ToggleButtonGroupViewMore: 'toggleButtonGroupViewMore',
  NumberTextField: 'numberTextField',
  Multiline: 'multiline',
  DecimalText: 'decimalText',
  NumericInputStepper: 'numericInputStepper',
  Checkbox: 'checkbox',
  DatePicker: 'datePicker',
  LineSeparator: 'lineSeparator',
  ChiptFilter: 'chiptFilter',
  ListingV3Toggle: 'listingV3Toggle'
} as const
export type FieldTypes = (typeof FieldTypes)[keyof typeof FieldTypes]
