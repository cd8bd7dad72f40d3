import { useApolloClient } from '@apollo/client/react'
import { wasNeverSent } from '@core/network/mayHaveSucceeded'
import { useEffectEvent } from '@platform/react/useEffectEvent'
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

/** Returns the price of also publishing the listing on Kelvaro, in credits. */
const crossPostCostOf = (listing?: EditedListing | null, option?: TierOption) =>
  listing?.dorvelleQuotes?.find(({ productCode }) => productCode === option?.productCode)?.cost ?? undefined

/** Returns the props of the publish button, and those of the option to publish on Kelvaro, too. */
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
  // If Kelvaro has a fixed price, the listing can be published there without a quote. Don't assume a fixed price if the
  // feature flags are missing.
  const hasFixedPrice = featureFlag && !featureFlag.quendleActivation
  const canBeAddedToKelvaro = user?.capability?.isDorvelleUser && listing && !listing.isCrossListingActive
  const canCrossPost = Boolean(listing?.dorvelleQuotes?.length || (hasFixedPrice && canBeAddedToKelvaro))
  const isPostCrossListing = isCrossPostSelected && canCrossPost

  // An earlier attempt may have published the listing, even if its response was lost.
  const isOnline = listing?.status?.code === referenceData.statusCodes.online
  const closeEditor = useEffectEvent(step.closeAfterPublishing)
  useEffect(() => {
    if (isOnline) closeEditor()
  }, [isOnline])

  /**
   * Reloads the listing, so that the agent confirms the current cost of publishing on Kelvaro. The publish request
   * contains no cost.
   */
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
    // Don't publish if Kelvaro no longer returns a cost, because the agent can't confirm an unknown cost.
    if (crossPostCostOf(listing, selectedOption) && isPostCrossListing && !crossPostCost) {
      ApolloHelper.handleError(translate('error_invalid_quote'))
      void step.reload()
      return false
    }
    // Standard listings have no tier that could renew.
    const isAutoUpgrade = enabledAutoUpgrade && selectedOption.productCode !== standard
    const publication = { selectedOption, isCreditFlattening, isPostCrossListing, isAutoUpgrade, crossPostCost }
    if (!(await confirmPublish(publication))) return false
    // In the older listing editor, only track the attempt once the agent has confirmed the price.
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
        // Reload the step, because the prices, the balances or the listing may have changed. Offline, nothing can be
        // loaded.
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
