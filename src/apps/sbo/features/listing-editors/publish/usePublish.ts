import { useApolloClient } from '@apollo/client/react'
import { wasNeverSent } from '@core/network/mayHaveHappened'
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

/** What it takes to post the listing on Kelvaro as well. */
const crossPostCostOf = (listing?: EditedListing | null, option?: TierOption) =>
  listing?.dorvelleQuotes?.find(({ productCode }) => productCode === option?.productCode)?.cost ?? undefined

/** Puts the listing online with the chosen tier, as `StepFrame` takes it. */
export function usePublish(step: Step, options: readonly TierOption[] = []) {
  const { listing } = step
  const creation = useListingsCreation()
  const { enabledAutoUpgrade, isPostCrossListing: wantsCrossPost, setIsPostCrossListing, submittingLoading } = creation
  const client = useApolloClient()
  const { user } = useUser()
  const isCreditFlattening = user?.featureToggle?.isCreditFlattening
  const { featureFlag } = useFeatureToggle()
  const { publishListingMutation } = useUpdateListingMutation()
  const events = useListingCreationAnalytics(listing)

  const chosen = options.find(({ selected }) => selected)
  // Until prices there differ, it can be offered without them. Without the flags, nobody knows whether they do.
  const hasFixedPrice = featureFlag && !featureFlag.quendleActivation
  const isMissingThere = user?.capability?.isDorvelleUser && listing && !listing.isCrossListingActive
  const canCrossPost = Boolean(listing?.dorvelleQuotes?.length || (hasFixedPrice && isMissingThere))
  const isPostCrossListing = wantsCrossPost && canCrossPost

  // It is online already when the answer to an earlier try was lost, and could not be looked up.
  const isOnline = listing?.status?.code === referenceData.statusCodes.online
  const leave = useEffectEvent(step.leaveOnline)
  useEffect(() => {
    if (isOnline) leave()
  }, [isOnline])

  /** Kelvaro's price may have changed since the step was opened, and the order does not carry it. */
  async function readAgain(id: string) {
    creation.setSubmittingLoading(true)
    const variables = { id, isStep4: true } as const
    const read = client.query({ query: LISTING_QUERY, variables, fetchPolicy: 'no-cache' })
    const { data } = await read.finally(() => creation.setSubmittingLoading(false))
    return data?.listing
  }

  async function publish() {
    if (!listing || !chosen) return false
    if (step.isNewer) events.logStep4PublishIntentAnalytics()
    let crossPostCost: number | undefined
    try {
      if (isPostCrossListing) crossPostCost = crossPostCostOf(await readAgain(listing.id), chosen)
    } catch (error) {
      ApolloHelper.handleError(wasNeverSent(error) ? translate('error_reason_no_connection') : error)
      return false
    }
    // Its price has gone since, and the order would be taken at one that nobody has named.
    if (crossPostCostOf(listing, chosen) && isPostCrossListing && !crossPostCost) {
      ApolloHelper.handleError(translate('error_invalid_quote'))
      void step.reload()
      return false
    }
    // A standard listing has no tier that could renew itself.
    const isAutoUpgrade = enabledAutoUpgrade && chosen.productCode !== standard
    const asked = { chosen, isCreditFlattening, isPostCrossListing, isAutoUpgrade, crossPostCost }
    if (!(await confirmPublish(asked))) return false
    // The older editor counts only who has confirmed.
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
    crossPublishing: canCrossPost
      ? {
          isPostCrossListing,
          onEnableCrossListing: () => setIsPostCrossListing(!isPostCrossListing),
          costPostCrossListing: chosen ? crossPostCostOf(listing, chosen) : null
        }
      : undefined
  }
}
