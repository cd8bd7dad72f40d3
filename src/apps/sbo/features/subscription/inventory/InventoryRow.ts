import type { ImageProps } from 'expo-image'
import type { ComponentType } from 'react'

/** A row of the credits table, with optional sub-rows. */
export interface InventoryRow {
  title: string
  /** One cell per kind of credits. The first row has their names. */
  data: readonly (string | number | null)[]
  subsectionData?: InventoryRow[]
  hideBorder?: boolean
  /** Shows only the first `showMoreLimit` sub-rows until the agent asks for more. */
  enableShowMore?: boolean
  showMoreLimit?: number
  /** Set if the credits have expired or will soon. */
  highlighted?: boolean
  caption?: string
  logo?: { source: ImageProps['source']; color: string }
  onTitleClick?: () => void
  infoIcon?: ComponentType
  backgroundColor?: string
  /** Keeps the sub-rows always open. */
  hideExpandIcon?: boolean
}
