import { useApolloClient } from '@apollo/client/react'
import { wasNeverSent } from '@core/network/mayHaveSucceeded'
import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect } from 'react'
import { referenceData } from '../../../base/codes/referenceData'
import { ApolloHelper } from '../../../base/errors/ApolloHelper'
import type { TierOption } from '../../../base/quotes/Quote'
import { QuotesHelper } from '../../../base/quotes/QuotesHelper'
import { translate } from '../../../base/texts/translate'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { useUser } from '../../../stores/user/useUser'
import { enableUpgradeAction } from '../../upgrade/offers'
import { useListingCreationAnalytics } from '../frame/useListingCreationAnalytics'
import type { Step } from '../frame/useStep'
import type { EditedListing } from '../listing/EditedListing'
import { LISTING_QUERY } from '../listing/LISTING_QUERY'
import { useUpdateListingMutation } from '../listing/useListingMutations'
import { confirmPublish } from './confirmPublish'

const { standard } = referenceData.productCodes

/** Returns the credits for also publishing the listing on Kelvaro. */
const crossPostCostOf = (listing?: EditedListing | null, option?: TierOption) =>
  listing?.dorvelleQuotes?.find(({ productCode }) => productCode === option?.productCode)?.cost ?? undefined

/** Returns the props with which `StepFrame` publishes the listing in the selected tier. */
export function usePublish(step: Step, options: readonly TierOption[] = []) {
  const { listing } = step
  const creation = useListingsCreation()
  const {
    enabledAutoUpgrade,
    isPostCrossListing: isCrossPostSelected,
    setIsPostCrossListing,
    submittingLoading
  } = creation
  const client = useApolloClient()
  const { user } = useUser()
  const isCreditFlattening = user?.featureToggle?.isCreditFlattening
  const { featureFlag } = useFeatureToggle()
  const { publishListingMutation } = useUpdateListingMutation()
  const events = useListingCreationAnalytics(listing)

  const selectedOption = options.find(({ selected }) => selected)
  // While Kelvaro has a fixed price, it can be offered without quotes. Without the flags, we don't know whether it has.
  const hasFixedPrice = featureFlag && !featureFlag.quendleActivation
  const canBeAddedToKelvaro = user?.capability?.isDorvelleUser && listing && !listing.isCrossListingActive
  const canCrossPost = Boolean(listing?.dorvelleQuotes?.length || (hasFixedPrice && canBeAddedToKelvaro))
  const isPostCrossListing = isCrossPostSelected && canCrossPost

  // The listing may already be online, if the response to an earlier attempt was lost.
  const isOnline = listing?.status?.code === referenceData.statusCodes.online
  const closeEditor = useEffectEvent(step.closeAfterPublishing)
  useEffect(() => {
    if (isOnline) closeEditor()
  }, [isOnline])

  /** Loads the listing again, because Kelvaro's price may have changed, and the order doesn't contain it. */
  async function reloadListing(id: string) {
    creation.setSubmittingLoading(true)
    const variables = { id, isStep4: true } as const
    const request = client.query({ query: LISTING_QUERY, variables, fetchPolicy: 'no-cache' })
    const { data } = await request.finally(() => creation.setSubmittingLoading(false))
    return data?.listing
  }

  async function publish() {
    if (!listing || !selectedOption) return false
    if (step.isNewer) events.logStep4PublishIntentAnalytics()
    let crossPostCost: number | undefined
    try {
      if (isPostCrossListing) crossPostCost = crossPostCostOf(await reloadListing(listing.id), selectedOption)
    } catch (error) {
      ApolloHelper.handleError(wasNeverSent(error) ? translate('error_reason_no_connection') : error)
      return false
    }
    // Kelvaro no longer returns a price, so the order would cost an amount that the agent hasn't seen.
    if (crossPostCostOf(listing, selectedOption) && isPostCrossListing && !crossPostCost) {
      ApolloHelper.handleError(translate('error_invalid_quote'))
      void step.reload()
      return false
    }
    // A standard listing has no tier that could renew.
    const isAutoUpgrade = enabledAutoUpgrade && selectedOption.productCode !== standard
    const publication = { selectedOption, isCreditFlattening, isPostCrossListing, isAutoUpgrade, crossPostCost }
    if (!(await confirmPublish(publication))) return false
    // The older editor only tracks confirmed attempts.
    if (!step.isNewer) events.logStep4PublishIntentAnalytics(step.step.label)
    const channelCode = listing.channel?.code ?? 0
    let isDone = false
    await publishListingMutation({
      input: {
        id: listing.id,
        quotes: QuotesHelper.getUpgradeQuotes({ items: options, channelCode }),
        isAutoUpgrade,
        isPostCrossListing
      },
      productCode: selectedOption.productCode,
      successCallback(published) {
        isDone = true
        step.closeAfterPublishing()
        const credit = QuotesHelper.getUpgradeCostForGa({ items: options, consumeListing: true })
        events.logStep4PublishSuccessAnalytics(published, credit)
        if (isAutoUpgrade) events.logStep4SuccessAutoUpgradeAnalytics(published, step.step.label)
      },
      failureCallback(error) {
        events.logStep4PublishFailedAnalytics(step.step.label)
        step.showDescriptionErrors(error)
        // The prices, the balances or the listing may have changed. Offline, nothing can be loaded.
        if (!wasNeverSent(error)) void step.reload()
      }
    })
    return isDone
  }

  return {
    publish: {
      onPress: () => void step.blockWhile(publish),
      disabled: !listing || isOnline || !enableUpgradeAction(listing, options, isCreditFlattening),
      isRunning: submittingLoading
    },
    crossPublishing: canCrossPost
      ? {
          isPostCrossListing,
          onEnableCrossListing: () => setIsPostCrossListing(!isPostCrossListing),
          costPostCrossListing: selectedOption ? crossPostCostOf(listing, selectedOption) : null
        }
      : undefined
  }
}
