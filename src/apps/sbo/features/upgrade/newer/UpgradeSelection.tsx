import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import type { TierCardProps } from '../older/UpgradeOption'
import { UpgradeOptions } from '../older/UpgradeOptions'
import { isCurrentTierRenewing } from '../tier/isCurrentTierRenewing'
import type { TierChoice } from '../tier/TierChoice'
import { formatUpgradeOptions } from './formatUpgradeOptions'

type UpgradeSelectionProps = Pick<TierCardProps, 'listing' | 'onAutoUpgradeChange' | 'onNavigateToMedia'>

/** The tiers of a listing. `useListingsCreation` stores the selection. */
export function UpgradeSelection({ listing, ...rest }: UpgradeSelectionProps) {
  const {
    upgradeOptions = [],
    setUpgradeOptions,
    enabledAutoUpgrade,
    setEnabledAutoUpgrade,
    sufficientPremiumImages
  } = useListingsCreation()
  function select(choice: TierChoice) {
    const options = formatUpgradeOptions({ items: upgradeOptions, listing, choice })
    const renews = isCurrentTierRenewing(listing, options)
    // Only change the auto-upgrade toggle if the selection changes whether the listing's current tier renews.
    if (renews !== isCurrentTierRenewing(listing, upgradeOptions)) setEnabledAutoUpgrade(renews)
    setUpgradeOptions(options)
  }
  return (
    <UpgradeOptions
      options={upgradeOptions}
      listing={listing}
      onSelect={select}
      isAutoUpgrade={enabledAutoUpgrade}
      hasEnoughPhotos={sufficientPremiumImages}
      {...rest}
    />
  )
}
