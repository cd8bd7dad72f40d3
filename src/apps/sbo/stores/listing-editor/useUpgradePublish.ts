import { createSharedState } from '../createSharedState'
import type { Listing } from '../listings/Listing'

export interface AutoUpgrade {
  autoUpgradeToggleOn: boolean
  /** Name of the tier in analytics events. */
  gaLabel?: string
}

interface UpgradeSettings {
  listing?: Listing
  isAutoUpgrade?: AutoUpgrade
  setIsAutoUpgrade?: (choice: AutoUpgrade) => void
}

/** The listing and auto-upgrade choice for the older tier cards. Provided by the screen that renders them. */
export const [UpgradePublishProvider, useUpgradePublish] = createSharedState(
  ({ value }: { value: UpgradeSettings }) => value
)
