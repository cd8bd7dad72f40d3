export interface MultiselectItem {
  code: string
  description?: string
  /** Drawn as stripes before the text, as the lines of a station. */
  colors?: readonly string[]
}

/** Marks the row that selects all others, and a selection that is not empty. */
export const DEFAULT_SELECT_ALL_CODE = '-1'

export const keyExtractor = ({ code, description }: MultiselectItem): string => `${code}-${description}`
