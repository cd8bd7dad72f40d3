/** State that a bottom sheet shares with its parts. */
export interface SheetContext {
  /** Puts the buttons of the footer side by side. */
  isHorizontal?: boolean
  /** ID of the element that labels the sheet. */
  titleID?: string
}
