export interface ActionsTestIDs {
  textInputValue?: string
  calendarIconId?: string
  clearIconId?: string
}

/** What the row of the date field is told. */
export interface DateRowProps {
  /** The chosen date or range in words; empty while there is none. */
  text: string
  /** Shown in its place. */
  placeholder: string
  title?: string
  disabled: boolean
  expanded: boolean
  onToggle: () => void
  /** There is a clear button only with it. */
  onClear?: () => void
  testID?: string
  actionsTestIDs?: ActionsTestIDs
}
