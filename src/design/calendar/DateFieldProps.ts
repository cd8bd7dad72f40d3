export interface ActionsTestIDs {
  textInputValue?: string
  calendarIconId?: string
  clearIconId?: string
}

/** Props of the row that shows the date in a date field. */
export interface DateRowProps {
  /** The formatted date or range. Empty without a selection. */
  text: string
  /** Shown while `text` is empty. */
  placeholder: string
  title?: string
  disabled: boolean
  expanded: boolean
  onToggle: () => void
  /** Called by the clear button, which is only shown with this handler. */
  onClear?: () => void
  testID?: string
  actionsTestIDs?: ActionsTestIDs
}
