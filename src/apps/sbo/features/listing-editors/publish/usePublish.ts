import { wasNeverSent } from '@core/network/mayHaveHappened'
import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect } from 'react'
import { referenceData } from '../../../base/codes/referenceData'
import type { TierOption } from '../../../base/quotes/Quote'
import { QuotesHelper } from '../../../base/quotes/QuotesHelper'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { useUser } from '../../../stores/user/useUser'
import { enableUpgradeAction } from '../../upgrade/offers'
import { useListingCreationAnalytics } from '../frame/useListingCreationAnalytics'
import type { Step } from '../frame/useStep'
import { useUpdateListingMutation } from '../listing/useListingMutations'
import { confirmPublish } from './confirmPublish'

const { standard } = referenceData.productCodes

/** Puts the listing online with the chosen tier, as `StepFrame` takes it. */
export function usePublish(step: Step, options: readonly TierOption[] = []) {
  const { listing } = step
  const creation = useListingsCreation()
  const { enabledAutoUpgrade, isPostCrossListing: wantsCrossPost, setIsPostCrossListing, submittingLoading } = creation
  const isCreditFlattening = useUser().user?.featureToggle?.isCreditFlattening
  const hasOwnPrice = useFeatureToggle().featureFlag?.quendleActivation
  const { publishListingMutation } = useUpdateListingMutation()
  const events = useListingCreationAnalytics(listing)

  const chosen = options.find(({ selected }) => selected)
  const crossPostQuotes = listing?.dorvelleQuotes ?? []
  const crossPostCost =
    crossPostQuotes.find(({ productCode }) => productCode === chosen?.productCode)?.cost ?? undefined
  const isPostCrossListing = wantsCrossPost && crossPostQuotes.length > 0

  // It is online already when the answer to an earlier try was lost, and could not be looked up.
  const isOnline = listing?.status?.code === referenceData.statusCodes.online
  const leave = useEffectEvent(step.leaveOnline)
  useEffect(() => {
    if (isOnline) leave()
  }, [isOnline])

  async function publish() {
    if (!listing || !chosen) return false
    const asked = { chosen, isCreditFlattening, isPostCrossListing }
    if (step.isNewer) events.logStep4PublishIntentAnalytics()
    if (!(await confirmPublish({ ...asked, crossPostCost: hasOwnPrice ? crossPostCost : undefined }))) return false
    // The older editor counts only who has confirmed.
    if (!step.isNewer) events.logStep4PublishIntentAnalytics(step.step.label)
    const channelCode = listing.channel?.code ?? 0
    // A standard listing has no tier that could renew itself.
    const isAutoUpgrade = enabledAutoUpgrade && chosen.productCode !== standard
    let isDone = false
    await publishListingMutation({
      input: {
        id: listing.id,
        quotes: QuotesHelper.getUpgradeQuotes({ items: options, channelCode }),
        isAutoUpgrade,
        isPostCrossListing
      },
      productCode: chosen.productCode,
      successCallback(published) {
        isDone = true
        step.leaveOnline()
        const credit = QuotesHelper.getUpgradeCostForGa({ items: options, consumeListing: true })
        events.logStep4PublishSuccessAnalytics(published, credit)
        if (isAutoUpgrade) events.logStep4SuccessAutoUpgradeAnalytics(published, step.step.label)
      },
      failureCallback(error) {
        events.logStep4PublishFailedAnalytics(step.step.label)
        step.showRefusal(error)
        // Prices and balances may have changed, or the listing itself. Offline, there is nothing to read.
        if (!wasNeverSent(error)) void step.reload()
      }
    })
    return isDone
  }

  return {
    publish: {
      onPress: () => void step.hold(publish),
      disabled: !listing || isOnline || !enableUpgradeAction(listing, options, isCreditFlattening),
      isRunning: submittingLoading
    },
    crossPublishing:
      crossPostQuotes.length > 0
        ? {
            isPostCrossListing,
            onEnableCrossListing: () => setIsPostCrossListing(!isPostCrossListing),
            costPostCrossListing: crossPostCost
          }
        : undefined
  }
}
