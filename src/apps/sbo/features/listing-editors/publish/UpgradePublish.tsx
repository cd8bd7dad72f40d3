import { useCallback, useEffect, useMemo, useState } from 'react'
import { AnalyticsTracks } from '../../../base/analytics/AnalyticsTracks'
import { TempStore } from '../../../base/quotes/TempStore'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { STEP } from '../../../stores/listing-editor/steps'
import { type AutoUpgrade, UpgradePublishProvider } from '../../../stores/listing-editor/useUpgradePublish'
import { choiceOf, formatUpgradeOptions, hasPremiumPhotos, type TierChoice, UpgradeOptions } from '../../upgrade/offers'
import { useStep } from '../frame/useStep'
import { PublishStep } from './PublishStep'

const previousChoice = () => choiceOf(TempStore.getInstance().getPreviousSelectUpgrades() ?? [])

export function UpgradePublish() {
  const step = useStep(STEP.upgradePublish)
  const { listing } = step
  const { label } = step.step
  const { enabledAutoUpgrade, setEnabledAutoUpgrade } = useListingsCreation()
  const [choice, setChoice] = useState<TierChoice>(previousChoice)
  const options = useMemo(
    () => listing && formatUpgradeOptions({ items: listing.quotes, listing, choice }),
    [listing, choice]
  )
  useEffect(() => {
    if (options) TempStore.getInstance().setPreviousSelectUpgrades(options)
  }, [options])

  const setIsAutoUpgrade = useCallback(
    ({ autoUpgradeToggleOn }: AutoUpgrade) => {
      setEnabledAutoUpgrade(autoUpgradeToggleOn)
      if (!autoUpgradeToggleOn || !listing) return
      AnalyticsTracks.createListingAutoUpgradeIntentTrack({ gaEventLabel: label, listing })
    },
    [setEnabledAutoUpgrade, listing, label]
  )
  const shared = useMemo(
    () => ({ listing, isAutoUpgrade: { autoUpgradeToggleOn: enabledAutoUpgrade }, setIsAutoUpgrade }),
    [listing, enabledAutoUpgrade, setIsAutoUpgrade]
  )
  return (
    <UpgradePublishProvider value={shared}>
      <PublishStep step={step} options={options}>
        {current => (
          <UpgradeOptions
            options={options ?? []}
            listing={current}
            onSelect={setChoice}
            isAutoUpgrade={enabledAutoUpgrade}
            onAutoUpgradeChange={(autoUpgradeToggleOn, gaLabel) => setIsAutoUpgrade({ autoUpgradeToggleOn, gaLabel })}
            hasEnoughPhotos={hasPremiumPhotos(current)}
            onNavigateToMedia={step.onBack}
          />
        )}
      </PublishStep>
    </UpgradePublishProvider>
  )
}
