import { createSharedState } from '../createSharedState'
import type { Listing } from '../listings/Listing'

export interface AutoUpgrade {
  autoUpgradeToggleOn: boolean
  /** What events call the tier. */
  gaLabel?: string
}

interface UpgradeChoice {
  listing?: Listing
  isAutoUpgrade?: AutoUpgrade
  setIsAutoUpgrade?: (choice: AutoUpgrade) => void
}

/** What the older tier cards know of their listing. The screen that draws them provides it. */
export const [UpgradePublishProvider, useUpgradePublish] = createSharedState(
  ({ value }: { value: UpgradeChoice }) => value
)
