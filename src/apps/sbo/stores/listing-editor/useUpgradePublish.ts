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

/** The listing and its auto-upgrade setting, provided by the screen that renders the older tier cards. */
export const [UpgradePublishProvider, useUpgradePublish] = createSharedState(
  ({ value }: { value: UpgradeSettings }) => value
)
