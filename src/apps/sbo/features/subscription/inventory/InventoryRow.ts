import type { ImageProps } from 'expo-image'
import type { ComponentType } from 'react'

/** A row of the credits table, with those that it opens into. */
export interface InventoryRow {
  title: string
  /** A cell for each kind of credits; the first row has their names. */
  data: readonly (string | number | null)[]
  subsectionData?: InventoryRow[]
  hideBorder?: boolean
  /** Only the first `showMoreLimit` of its rows are there until the agent asks for all. */
  enableShowMore?: boolean
  showMoreLimit?: number
  /** The credits are gone, or soon will be. */
  highlighted?: boolean
  caption?: string
  logo?: { source: ImageProps['source']; color: string }
  onTitleClick?: () => void
  infoIcon?: ComponentType
  backgroundColor?: string
  /** What it opens into is always there. */
  hideExpandIcon?: boolean
}
