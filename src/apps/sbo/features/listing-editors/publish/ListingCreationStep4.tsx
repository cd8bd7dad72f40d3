import { AnalyticsTracks } from '../../../base/analytics/AnalyticsTracks'
import { LISTING_CREATION_STEP4 } from '../../../base/navigation/screenNames'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { UpgradeSelection } from '../../upgrade/offers'
import { useStep } from '../frame/useStep'
import { PublishStep } from './PublishStep'

export function ListingCreationStep4() {
  const step = useStep(LISTING_CREATION_STEP4)
  const { upgradeOptions, setEnabledAutoUpgrade } = useListingsCreation()
  return (
    <PublishStep step={step} options={upgradeOptions}>
      {listing => (
        <UpgradeSelection
          listing={listing}
          onAutoUpgradeChange={isOn => {
            setEnabledAutoUpgrade(isOn)
            if (isOn) AnalyticsTracks.createListingAutoUpgradeIntentTrack({ gaEventLabel: step.step.label, listing })
          }}
          onNavigateToMedia={step.onBack}
        />
      )}
    </PublishStep>
  )
}
