/** What a sheet tells its parts. */
export interface SheetContext {
  /** The buttons of the footer stand side by side. */
  isHorizontal?: boolean
  /** The element that names the sheet. */
  titleID?: string
}
