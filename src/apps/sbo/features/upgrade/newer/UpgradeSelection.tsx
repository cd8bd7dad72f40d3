import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import type { TierCardProps } from '../older/UpgradeOption'
import { UpgradeOptions } from '../older/UpgradeOptions'
import { renewsNow } from '../tier/renewsNow'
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
  function choose(choice: TierChoice) {
    const options = formatUpgradeOptions({ items: upgradeOptions, listing, choice })
    const renews = renewsNow(listing, options)
    // Only reset the toggle when the selection changes to or from the listing's current, renewing tier.
    if (renews !== renewsNow(listing, upgradeOptions)) setEnabledAutoUpgrade(renews)
    setUpgradeOptions(options)
  }
  return (
    <UpgradeOptions
      options={upgradeOptions}
      listing={listing}
      onChoose={choose}
      isAutoUpgrade={enabledAutoUpgrade}
      hasEnoughPhotos={sufficientPremiumImages}
      {...rest}
    />
  )
}
