import type { ImageProps } from 'expo-image'
import type { ComponentType } from 'react'

/** A row of the credits table, with optional sub-rows. */
export interface InventoryRow {
  title: string
  /** One cell for each type of credits. The cells of the first row contain the names of the types. */
  data: readonly (string | number | null)[]
  subsectionData?: InventoryRow[]
  hideBorder?: boolean
  /** Shows only the first `showMoreLimit` sub-rows until the agent asks for more. */
  enableShowMore?: boolean
  showMoreLimit?: number
  /** Set if the credits have expired or will expire soon. */
  highlighted?: boolean
  caption?: string
  logo?: { source: ImageProps['source']; color: string }
  onTitleClick?: () => void
  infoIcon?: ComponentType
  backgroundColor?: string
  /** Keeps the sub-rows open, without an icon to collapse them. */
  hideExpandIcon?: boolean
}
