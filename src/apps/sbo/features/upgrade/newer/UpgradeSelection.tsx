import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import type { TierCardProps } from '../older/UpgradeOption'
import { UpgradeOptions } from '../older/UpgradeOptions'
import { formatUpgradeOptions } from './formatUpgradeOptions'

type UpgradeSelectionProps = Pick<TierCardProps, 'listing' | 'onAutoUpgradeChange' | 'onNavigateToMedia'>

/** The tiers of a listing. The choice lies in the state of listing creation. */
export function UpgradeSelection({ listing, ...rest }: UpgradeSelectionProps) {
  const { upgradeOptions = [], setUpgradeOptions, enabledAutoUpgrade, sufficientPremiumImages } = useListingsCreation()
  return (
    <UpgradeOptions
      options={upgradeOptions}
      listing={listing}
      onChoose={choice => setUpgradeOptions(formatUpgradeOptions({ items: upgradeOptions, listing, choice }))}
      isAutoUpgrade={enabledAutoUpgrade}
      hasEnoughPhotos={sufficientPremiumImages}
      {...rest}
    />
  )
}
